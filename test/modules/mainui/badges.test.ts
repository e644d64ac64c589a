/*
 * Watches badges of the main screen change in play, without a new login. The clock is moved past a
 * boundary or the player is edited, and some game seconds pass before the badge is read.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HOUR_MS, SECOND_MS } from '#koru/utils/time.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const isOn = (path: string) => client.node(`Canvas/MainUI/${path}`).active

test('Penglai invites again when the next game day begins', async () => {
  const BADGE = 'bg/yuan/red4'
  await game.login({ checkpoint: 405 }, { main: true })
  await game.open(UIEnums.PENGLAIXIANJING)
  UIMgr.hide(UIEnums.PENGLAIXIANJING)
  await game.pass(1)
  expect(isOn(BADGE)).toBe(false)
  // Hour 29 rolls over to five in the morning of the next day. The skip stops two seconds short of
  // it, and the next three seconds cross it.
  await game.skipTo(new Date(game.now).setHours(29, 0, 0, 0) - 2 * SECOND_MS)
  await game.pass(3)
  expect(isOn(BADGE)).toBe(true)
})

test('a free offer that ends takes its badge along', async () => {
  const offer = (id: number, milliseconds: number) => ({ id, giftId: id, buyNum: 0, endTime: game.now + milliseconds })
  await game.login({ checkpoint: 209 }, { main: true })
  // After 2 and 10 seconds the first offer is over and the second runs on, so the button stays and
  // the badge goes.
  await game.edit(({ info }) =>
    Object.assign(info.tlgMap, { 58220: offer(58220, 10 * SECOND_MS), 58210: offer(58210, HOUR_MS) }),
  )
  await game.pass(2)
  expect(isOn('bottom/limitGiftBtn/red')).toBe(true)
  await game.pass(10)
  expect([isOn('bottom/limitGiftBtn'), isOn('bottom/limitGiftBtn/red')]).toEqual([true, false])
})

test('the badge of a feature lights when that opens in play', async () => {
  const BADGE = 'bottom/left/btn7/red'
  // The items are there from the start, so that reaching 204 is what lights the badge.
  await game.login({ checkpoint: 203, items: { 33001: 45 } }, { main: true })
  expect(isOn(BADGE)).toBe(false)
  await game.edit({ checkpoint: 204 })
  MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
  await game.pass(8)
  expect(isOn(BADGE)).toBe(true)
})
