import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { leaveFight } from '#scene/modes/exits.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor } from '#test/modules/embattle/editor.ts'
import { fight } from '#test/scene/fight.ts'

// The way through a fight of a boss mode, for the tests of its windows.

export const untilFighting = () => fight.until(() => SceneModel.running && fight.heroes.length > 0, 10)

/** Confirms the formation editor that a tap has opened. */
export async function confirmLineUp(): Promise<void> {
  await game.pass(1)
  await editor.fight()
  await untilFighting()
}

/** Waits for the result window and leaves it. */
export async function leaveResult(): Promise<void> {
  await fight.untilResult()
  await game.pass(3)
  await game.tap(`${UIEnums.NEWRESULT}:right/btn_1`)
  await game.pass(1)
}

export async function quitFight(): Promise<void> {
  leaveFight()
  await game.pass(2)
}

/** Takes so much health from the boss, once he has come. */
export async function hurtBoss(damage: number): Promise<void> {
  await fight.until(() => fight.enemies.length > 0)
  const boss = fight.enemies[0]!
  boss.vo.curHp -= damage
  boss.updateHp()
}

export async function closePopup(id: UIEnums = UIEnums.GETITEMTIP): Promise<void> {
  await fight.until(() => UIMgr.isShow(id), 10)
  UIMgr.allModuleInstance[id]?.hide()
  await game.pass(0.5)
}

/** Taps the rewards away, as those need who wait for that. */
export async function closeRewards(): Promise<void> {
  await fight.until(() => UIMgr.isShow(UIEnums.GETITEMTIP), 10)
  await game.pass(0.5)
  sendTouch(client.window(UIEnums.GETITEMTIP).need('heidi'))
  await game.pass(0.5)
}
