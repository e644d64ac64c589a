/*
 * Checks the shared dialogs: alerts, ticked confirmations, the ranking warning, the guild boss
 * price and the ban notice. The client, the tables and a player are set up once for all cases, and
 * the open windows are cleared before each. A case asks for a dialog through TipMgr or opens it on
 * the client, waits for it, taps its buttons, and reads the callback, the message or the
 * SceneModel flag that the answer leaves behind. Those flags live in shared state, so a case that
 * ticks a box leaves its flag changed.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
usePlayer()

beforeEach(() => UIMgr.clearAll())

/** Waits for a dialog and its entrance. */
async function opened(): Promise<void> {
  await client.loaded()
  // Half a second of game time carries the dialog past its entrance, so that taps and readings
  // meet it in its final place.
  client.step(0.5)
}

test('an alert answers whoever asked last, once, by each of its ways out', async () => {
  const answers: string[] = []
  const waysOut = [
    () => client.tap(`${UIEnums.ALERT}:ok`),
    () => client.tap(`${UIEnums.ALERT}:cancel`),
    () => {
      stage.touches.press(1, 40, 40)
      stage.touches.lift(1, 40, 40)
    },
  ]
  for (const leave of waysOut) {
    TipMgr.alert('first', ok => answers.push(`first ${ok}`))
    TipMgr.alert('second', ok => answers.push(`second ${ok}`))
    await opened()
    expect(client.read(`${UIEnums.ALERT}:richtext`)).toBe('second')
    leave()
    expect(UIMgr.isShow(UIEnums.ALERT)).toBe(false)
  }
  // Three rounds give exactly three answers, all from the second request. The first callback is
  // dropped when it is replaced, and is not even told false.
  expect(answers).toEqual(['second true', 'second false', 'second false'])
})

test('a sheet grows with its text and stays on the screen with both buttons, and a short text brings it back', async () => {
  await client.open(UIEnums.ALERT, 'TIPALERT', { str: '短' })
  const height = () => client.node(`${UIEnums.ALERT}:panel`).height
  const before = height()
  // Eleven characters repeated 80 times make 880, far more than the sheet holds at its normal
  // size. The open alert is reused, so the new layout can be measured without waiting.
  TipMgr.alert('其状如牛，苍身而无角。'.repeat(80))
  const sheet = client.node(`${UIEnums.ALERT}:panel`).worldBounds
  const text = client.node(`${UIEnums.ALERT}:richtext`).worldBounds
  const ok = client.node(`${UIEnums.ALERT}:ok`).worldBounds
  expect([sheet.y > 0, sheet.y + sheet.height < stage.height]).toEqual([true, true])
  // Heights count upwards from the bottom of the screen: the button lies above the sheet's lower
  // edge, the text above the button, and more than 50 units stay free over the text.
  expect([ok.y > sheet.y, text.y > ok.y + ok.height, text.y + text.height < sheet.y + sheet.height - 50]).toEqual([
    true,
    true,
    true,
  ])
  TipMgr.alert('短')
  expect(height()).toBe(before)
})

test('a ticked question is not asked again once it is agreed to, and a second request is lost while it is open', async () => {
  const done = vi.fn()
  const ask = (langId: number) => TipMgr.confirmTip(langId, () => done(langId))
  const window = UIEnums.CONFIRMTIP
  ask(2009)
  // This request comes while the first is still open and is thrown away, not queued; otherwise a
  // second window would follow the refusal below.
  ask(2010)
  await opened()
  client.tap(`${window}:dk_common_gouxuan`)
  client.tap(`${window}:btn_common_zi`)
  // A flag that is true means that the question will still be asked. The tick alone does not clear
  // it, because the player refused.
  expect([done.mock.calls.length, SceneModel.heroSoulOneDisboardTip]).toEqual([0, true])

  ask(2010)
  await opened()
  client.tap(`${window}:dk_common_gouxuan`)
  client.tap(`${window}:pulic_btn_yellow`)
  expect(done.mock.calls).toEqual([[2010]])
  // Each question has a flag of its own: agreeing to 2010 clears its flag and leaves the one of
  // 2009 alone.
  expect([SceneModel.heroSoulOneFirmUpTip, SceneModel.heroSoulOneDisboardTip]).toEqual([false, true])
})

test('the warning of a settled ranking comes back when its tick is taken away again', async () => {
  const fight = vi.fn()
  TipMgr.rankLockTip('chaosRank', fight)
  await opened()
  // The flag follows each tap on the box at once, true and then false, and does not wait for the
  // confirmation.
  const flags = [1, 2].map(() => {
    client.tap(`${UIEnums.RANKLOCKTIP}:btnBox`)
    return SceneModel.chaosRank
  })
  client.tap(`${UIEnums.RANKLOCKTIP}:btnConfirm`)
  expect([flags, fight.mock.calls.length]).toEqual([[true, false], 1])
})

test('the price of a guild boss stays until the boss is there', async () => {
  const agreed = vi.fn()
  MsgMgr.on('COMCONFIRMTIPBTNHANGLE', agreed)
  TipMgr.comConfirmTip({ id: 31, consumeCount: 50 })
  await opened()
  client.tap(`${UIEnums.COMCONFIRMTIP}:pulic_btn_yellow`)
  // Agreement is announced by a message instead of a callback, and the window stays open after it.
  // It closes only on the second message, COMCONFIRMTIPHIDE.
  expect([agreed.mock.calls.length, UIMgr.isShow(UIEnums.COMCONFIRMTIP)]).toEqual([1, true])
  MsgMgr.emit('COMCONFIRMTIPHIDE')
  expect(UIMgr.isShow(UIEnums.COMCONFIRMTIP)).toBe(false)
})

test('whoever is banned has to leave the game, but not the login screen', async () => {
  const leave = vi.spyOn(GameTool, 'changeServer').mockReturnValue()
  const login = UserModel.instance.logindata
  // The round without login data must come first: the spy's calls add up over both rounds, and the
  // second round also puts the original login data back.
  for (const logged of [undefined, login]) {
    UserModel.instance.logindata = logged
    await client.open(UIEnums.BANNEDTIP)
    client.tap(`${UIEnums.BANNEDTIP}:btnConfirm`)
    expect(leave).toHaveBeenCalledTimes(logged ? 1 : 0)
  }
})
