/*
 * Plays the contest for the seats of the sages through its windows, with a server that keeps the
 * seats while players change. A seat is opened from the main window, challenged, fought for and
 * seen again in the main window, so each helper expects that window to be open. The clock of the
 * game is moved on where the contest between servers closes and opens.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { SageModel } from '#modules/sage/SageModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { confirmLineUp, leaveResult, quitFight } from './bosses/fights.ts'

const { SAGE, SAGEINHERIT, SAGEREALFIGHTTIP, SAGECHALLANGERECORD, ARENA, NEWEMBATTLE } = UIEnums
const LOWEST = 'content/sage5'
const CHALLENGE = `${SAGEINHERIT}:panel_right1/pulic_btn_yellow`

/**
 * Opens the lowest seat unless told otherwise, and leaves time for the panel to open or, after the
 * contest, to stay away.
 */
async function openSeat(path = LOWEST): Promise<void> {
  await game.tap(`${SAGE}:${path}`)
  await game.pass(1)
}

/**
 * The steps depend on each other: the line-up must be confirmed before there is a fight to decide,
 * and leaving the result brings back the main window from which the next seat is opened.
 */
async function climb(): Promise<void> {
  await openSeat()
  await game.tap(CHALLENGE)
  await confirmLineUp()
  await fight.decide('win')
  await leaveResult()
}

test('a seat is taken by a fight and lost to another player, who is found in the records', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(SAGE)
  expect(client.read(`${SAGE}:${LOWEST}/lb_name`)).toBe('虚位以待')
  await openSeat()
  await game.tap(CHALLENGE)
  await confirmLineUp()
  await quitFight()
  // Giving up a fight leads back as well, but wins neither the seat nor points.
  expect([UIMgr.isShow(SAGE), UserModel.instance.sagePoint]).toEqual([true, 0])
  await climb()
  const name = UserModel.instance.name
  expect([client.read(`${SAGE}:${LOWEST}/lb_name`), UserModel.instance.sagePoint]).toEqual([name, 6])
  await openSeat()
  expect([client.node(`${SAGEINHERIT}:panel_right2`).active, client.read(`${SAGEINHERIT}:panel_right2/lab_1`)]).toEqual(
    [...[true, '水正·第1阶']],
  )
  game.expectInSync()

  // The seat stays with the first player on the server, so this one has to beat him for it, and
  // the seat rises from the first step to the second. On returning, the first player has lost his
  // 6 points.
  await game.switchTo('other', { grown: true })
  await game.open(SAGE)
  await climb()
  await openSeat()
  expect(client.read(`${SAGEINHERIT}:panel_right2/lab_1`)).toBe('水正·第2阶')
  await game.switchTo('tester')
  expect(UserModel.instance.sagePoint).toBe(0)
  await game.open(SAGE)
  await openSeat()
  await game.tap(`${SAGEINHERIT}:panel_left/btn_jjc_zhanbao`)
  await game.pass(1)
  expect(client.cells(`${SAGECHALLANGERECORD}:scrollview`)).toHaveLength(2)
})

test('who ranks too low is led to the arena; twenty layers at once meet stronger guards', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(SAGE)
  await openSeat()
  // Read before the choice is made, because the same robot is worked out from the layers chosen at
  // the moment. After the tap it must be stronger.
  const easy = SageModel.formatRobotData(60_001)!.battlePower!
  await game.tap(`${SAGEINHERIT}:panel_right1/choose/kuang4`)
  expect([SageModel.stageId, SageModel.realNum, SageModel.hardId]).toEqual([20, 20, 20])
  expect(SageModel.formatRobotData(60_001)!.battlePower).toBeGreaterThan(easy)
  await game.tap(`${SAGEINHERIT}:pulic_btn_close`)
  await openSeat('content/sage0')
  await game.tap(CHALLENGE)
  await game.pass(1)
  // For the highest seat the tip takes the place of the line-up window; its button then closes all
  // windows of the contest and opens the arena.
  expect([UIMgr.isShow(SAGEREALFIGHTTIP), UIMgr.isShow(NEWEMBATTLE)]).toEqual([true, false])
  await game.tap(`${SAGEREALFIGHTTIP}:ok`)
  await game.pass(1)
  expect([ARENA, SAGE, SAGEINHERIT, SAGEREALFIGHTTIP].map(UIMgr.isShow)).toEqual([true, false, false, false])
})

test('after the contest between servers its seats can be seen, but not challenged until the next one begins', async () => {
  await game.login({ grown: true }, { main: true })
  const evening = new Date(game.now)
  // Goes to the next Sunday: from a Wednesday, day 3, it is 4 days. On a Sunday the remainder is 0
  // and becomes 7, as 22:00 today could already be past and the clock is to move forward.
  evening.setDate(evening.getDate() + ((7 - evening.getDay()) % 7 || 7))
  await game.skipTo(evening.setHours(22, 0, 0, 0))
  await game.open(SAGE)
  await game.tap(`${SAGE}:btns/btn2`)
  await game.pass(1)
  expect(client.read(`${SAGE}:dk_swzz_shijiandi/time`)).toBe('00:00:00')
  await openSeat()
  expect(UIMgr.isShow(SAGEINHERIT)).toBe(false)
  evening.setDate(evening.getDate() + 1)
  // Monday, one second after five in the morning. The main window has stayed open all the while,
  // and the same tap now works.
  await game.skipTo(evening.setHours(5, 0, 1, 0))
  await openSeat()
  expect(UIMgr.isShow(SAGEINHERIT)).toBe(true)
})
