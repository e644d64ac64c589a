/*
 * Plays through the optional guides as a player would. unlock logs in just short of the checkpoint
 * that opens a feature, wins it and clears the windows after it, so that the feature's hint is on
 * the main screen. The tests then tap along the guide's rows to the end, or open another window
 * over the hint.
 */
import { expect, test } from 'vitest'
import { RectGuide } from '#common/RectGuide.ts'
import { UnforceGuide } from '#common/UnforceGuide.ts'
import { rows as features } from '#db/FunctionUnlockDB.ts'
import { rows as guides } from '#db/GuideDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { FORCED_CHAIN, GuideAction } from '#managers/guide/kinds.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { leaveResult } from '../modules/bosses/fights.ts'
import { claimBoxes } from '../modules/hangup/strip.ts'

const sideSteps = Object.values(guides).filter(({ type }) => type !== FORCED_CHAIN)
const overlay = () =>
  client.node('Canvas/MainUI').children.findLast(node => node instanceof UnforceGuide || node instanceof RectGuide)

/** Passes the checkpoint that opens a feature, and lets its announcement go by. */
async function unlock(feature: number): Promise<void> {
  // The feature's first parameter is the checkpoint that opens it. The login takes the last one
  // below that, so the fight that follows is the one that counts.
  const checkpoint = features[feature]?.parameter[0] ?? 0
  await game.login(
    { checkpoint: DBMgr.checkpointIds.findLast(id => id < checkpoint), level: 45, heroLevel: 50, guides: 'side' },
    { main: true, edit: claimBoxes },
  )
  await fight.start()
  await fight.decide('win')
  await leaveResult()
  // The window for a new level may or may not appear after the fight; left open, it would lie over
  // the guide.
  if (UIMgr.isShow(UIEnums.LVUP)) UIMgr.hide(UIEnums.LVUP)
  await game.pass(5)
}

// Steps with the same name belong to one guide, and the map leaves one case for each name.
test.each([...new Map(sideSteps.map(({ name, type }) => [name, type]))])(
  'the guide to %s can be followed to its end',
  async (_, feature) => {
    await unlock(feature)
    for (const { fun, funparams } of sideSteps.filter(({ type }) => type === feature)) {
      expect(overlay()?.opacity, `${funparams}`).toBe(255)
      // A step with a frame is tapped on the overlay itself, the others on the node that the row
      // names.
      await game.tap(fun === GuideAction.FRAME ? overlay()! : GuideMgr.getNode(funparams)!)
      await game.pass(0.5)
    }
    expect([overlay(), GuideMgr.guiding]).toEqual([undefined, false])
    expect(GuideMgr.unforcecmps).toContain(`${feature}`)
  },
)

test('a hint that the player ignores does not show through another window', async () => {
  await unlock(Feature.DAILY_TASKS)
  await game.open(UIEnums.HUIJUAN)
  // The hint isn't removed, just made transparent, and it is back once the window closes.
  expect(overlay()?.opacity).toBe(0)
  await game.tap(`${UIEnums.HUIJUAN}:title/bar/btn_common_back`)
  expect(overlay()?.opacity).toBe(255)
})
