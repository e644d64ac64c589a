/*
 * Raises a player's checkpoint and emits CHECKFUNOPEN, then follows what opens: the announcement,
 * the light that flies to the button, the button itself and the word to the tutorial. The steps of
 * time between the checks matter, since an announcement waits for a level-up popup, a story or the
 * announcement before it.
 */
import { expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { nodeOf } from '#modules/mainui/entrances.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { main, shown } from './screen.ts'

const DAILY_BUTTON = 'bottom/left/btn6'
/** An announcement with its flight is over by then. */
const ANNOUNCEMENT_SECONDS = 5

/**
 * The spy calls through, so GuideMgr still does its work while the calls are recorded.
 */
const trigger = vi.spyOn(GuideMgr, 'trigger')
const toldTutorial = () =>
  trigger.mock.calls.flatMap(([kind, id]) => (kind === GuideTrigger.FEATURE_OPENED ? [id] : []))

async function progress(from: number, to: number): Promise<void> {
  await game.login({ checkpoint: from }, { main: true })
  // The tests emit CHECKFUNOPEN themselves after this, and so choose its reason and moment.
  await game.edit({ checkpoint: to })
  // Triggers from the login are forgotten, so that toldTutorial lists what the test itself brings
  // about.
  trigger.mockClear()
}

test('every node that an unlock row names is on the main screen', async () => {
  await game.login({}, { main: true })
  const paths = Object.values(DBMgr.data.FunctionUnlockDB).flatMap(({ path, entrance }) => [path, entrance])
  // Empty paths and entrances are passed over; a path left in the list names a node that nodeOf
  // does not find.
  expect(paths.filter(path => path && !nodeOf(path))).toEqual([])
})

test('a new building is announced once, in the city, and its badge invites the player', async () => {
  await progress(0, 101)
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(0.5)
  expect([client.sees('焚香求仙'), SceneModel.funopenshow, shown(['bg', 'hangup'])]).toEqual([true, true, ['bg']])
  await game.pass(ANNOUNCEMENT_SECONDS)
  expect([SceneModel.funopenshow, RedMgr.openred.has(UIEnums.SUMMON)]).toEqual([false, true])
  expect(client.texts(main('bg/zhong/name4')).join('')).toBe('求仙阁')
  // The second event finds nothing new, so each feature must be in the tutorial's list once.
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(0.5)
  expect(toldTutorial()).toEqual([Feature.BATTLE_SPEED, Feature.HERO_SUMMON])
})

test('features that open together are announced in turn, after the level-up popup, and a button appears when its light arrives', async () => {
  await progress(102, 104)
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.open(UIEnums.LVUP, 'LVUP', { lv: 1, lv1: 2 })
  await game.pass(1)
  expect([UIMgr.isShow(UIEnums.LVUP), UIMgr.isShow(UIEnums.FUNOPEN)]).toEqual([true, false])
  UIMgr.hide(UIEnums.LVUP)
  await game.pass(0.5)
  UIMgr.hide(UIEnums.FUNOPEN)
  // The announcement is hidden but not over, and until it is, a tap on the screen must not get
  // through.
  expect(() => client.tap(main('bottom/right/change'))).toThrow()
  await game.pass(1.5)
  // The second announcement is up by now, and its button stays hidden until the light has arrived.
  expect([client.sees('完成每日任务'), main(DAILY_BUTTON).active]).toEqual([true, false])
  await game.pass(ANNOUNCEMENT_SECONDS)
  expect([main(DAILY_BUTTON).active, SceneModel.funopenshow, stage.find('Canvas/funIconFly')]).toEqual([
    true,
    false,
    undefined,
  ])
})

test('an announcement does not cut a story short', async () => {
  await progress(0, 101)
  // The announcement has to wait as long as this is set; endCurPlot then lets it through.
  PlotMgr.ploting = true
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(0.5)
  expect(UIMgr.isShow(UIEnums.FUNOPEN)).toBe(false)
  PlotMgr.endCurPlot()
  await game.pass(0.5)
  expect(UIMgr.isShow(UIEnums.FUNOPEN)).toBe(true)
})

test('a silent unlock shows its button at once, and the tutorial hears of it when the level-up popup has closed', async () => {
  await progress(103, 104)
  // The last argument makes the unlock silent: the button appears without an announcement, while
  // the tutorial is told once the popup has closed.
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.LEVEL, undefined, true)
  const popup = await game.open(UIEnums.LVUP, 'LVUP', { lv: 1, lv1: 2 })
  expect([main(DAILY_BUTTON).active, SceneModel.funopenshow, toldTutorial()]).toEqual([true, false, []])
  await game.tap(popup.need('blackBg'))
  expect([toldTutorial().includes(Feature.DAILY_TASKS), UIMgr.isShow(UIEnums.FUNOPEN)]).toEqual([true, false])
})

test('an announced feature without a place to fly to is revealed all the same', async () => {
  await progress(103, 104)
  // Without a path the light has no target, so the button's appearance and the end of funopenshow
  // cannot depend on its arrival.
  DBMgr.data.FunctionUnlockDB[Feature.DAILY_TASKS]!.path = ''
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(ANNOUNCEMENT_SECONDS)
  expect([main(DAILY_BUTTON).active, SceneModel.funopenshow]).toEqual([true, false])
})
