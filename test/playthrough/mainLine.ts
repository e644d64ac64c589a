import { marks, type Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { isBoxClaimable } from '#modules/mainpanel/chapterBoxes.ts'
import { battle } from '#src/dev/fights.ts'
import { game } from '#test/game.ts'
import type { MessageId } from '#types'
import { touch } from './finger.ts'
import { goTo, persist, returnTo, tap, tapWhileShown } from './player.ts'
import { isInReach, main, seen } from './screen.ts'
import { lineUp } from './team.ts'

const { CHECKPOINTINFO, NEWEMBATTLE } = UIEnums
const FIGHT_RESULT = 10103
/** Longer than any fight with its opening and its end. */
const FIGHT_SECONDS = 200

/** Goes by the fight button to the next checkpoint, into a new chapter if it begins one. */
async function goToCheckpoint(): Promise<void> {
  const isThere = () => UIMgr.isShow(CHECKPOINTINFO) || UIMgr.isShow(NEWEMBATTLE)
  await persist('reach the next checkpoint', isThere, async () => {
    await goTo('strip')
    await tap(main('bottom/btnfight'))
  })
}

/** Passes the next checkpoint without a fight where that is offered. */
export async function attemptCheckpoint(): Promise<void> {
  await goToCheckpoint()
  if (seen(`${CHECKPOINTINFO}:btn2`)) await tap(`${CHECKPOINTINFO}:btn2`)
  else {
    if (UIMgr.isShow(CHECKPOINTINFO)) await tap(`${CHECKPOINTINFO}:btn`)
    await fightFromEditor(FIGHT_RESULT)
  }
  await returnTo()
}

/** Lines up in the editor that is about to open, and fights until the server has been told the result by this message. */
export async function fightFromEditor(result: MessageId): Promise<void> {
  await lineUp()
  await fightAfter(`${NEWEMBATTLE}:right/btn_battle`, result)
}

/** Taps what begins a fight with a saved team, and fights in the same way. */
export async function fightAfter(button: string, result: MessageId): Promise<void> {
  const fought = game.server.asked(result).length
  const isOver = () => game.server.asked(result).length > fought && !SceneModel.inGame
  await tap(button)
  await persist('get to the end of the fight', isOver, playCards, FIGHT_SECONDS)
}

/** A second of a fight: he switches auto battle on once he may, and until then taps the first card. */
async function playCards(): Promise<void> {
  const { _skillcell: conveyor } = battle()
  const switchOn = SceneModel.funOpen(Feature.AUTO_BATTLE) ? seen(main('game/Game/ui/auto')) : undefined
  const controls = conveyor.auto ? [] : [switchOn, ...conveyor._icons.map(card => card.touchNode)]
  const control = controls.find(isInReach)
  if (control) await touch(control, 1)
  else await game.pass(1)
}

/** Opens the chests on the map that he has reached, and hears the side stories. */
export async function clearMap(): Promise<void> {
  const waits = (node: Node) => marks(node).subPlot || (marks(node).boxId && isBoxClaimable(marks(node).boxId ?? 0))
  await goTo('strip')
  await tapWhileShown(() => seen(main('hangup/scroll/mask/bg'))?.children.find(waits))
}
