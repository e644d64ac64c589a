/*
 * Buys and claims the month, privilege and lifetime cards through their pages and checks what the
 * player sees and owns afterwards. A test logs in with a chosen stock of vouchers, opens a card's
 * page, taps its buttons by path and closes the reward popups in between. The stock decides the
 * outcome: enough vouchers pay the order, too few leave the card unsold.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { addDays } from '#model/scene/days.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { GETGUBAOTIP, GETITEMTIP, MONTHCARDACTY, PERMANENTCARACTY, PRIVILEGECARDACTY } = UIEnums
const [JADE, VOUCHER, COUPON] = [4, 212, 216]

test('a month card costs what its button says, with and without a coupon', async () => {
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 50, [COUPON]: 1 } })
  const page = await game.open(MONTHCARDACTY)
  // Looks the label up anew at each call, so a price read after a purchase is the current one.
  const price = (card: string) => client.read(page.need(card))
  // the vouchers are enough for both discounted prices, though not for the full one of the second card
  expect([price('common/btnBuy1/voucher/voucherLbl1'), price('common/btnBuy1/voucher/voucherLbl2')]).toEqual([
    '30',
    '24',
  ])
  expect(price('vip/btnBuy2/voucher/voucherLbl2')).toBe('48')

  await game.tap(page.need('common/btnBuy1'))
  UIMgr.hide(GETITEMTIP)
  // The order took 24 of the 50 vouchers and the single coupon, which leaves 26 and 0.
  expect([VOUCHER, COUPON].map(item => game.player.info.itemNumMap[item])).toEqual([26, 0])
  expect(UserModel.instance.logindata?.loginAdditionInfo.monthResidueDay).toBe(30)
  // the only coupon is gone, and with it the discount on the other card
  expect(price('vip/btnBuy2/price/label2')).toBe('60元')

  await game.tap(page.need('common/btnGet1'))
  UIMgr.hide(GETITEMTIP)
  expect(page.need('common/btnTomorrow1').active).toBe(true)
  game.expectInSync()
})

test.each([
  ['month card', MONTHCARDACTY, 'common/btnBuy1', 'common/btnGet1'],
  ['privilege card', PRIVILEGECARDACTY, 'btnRecharge', 'btnGet'],
  ['lifetime card', PERMANENTCARACTY, 'right/btn_recharge', 'right/btn_get'],
])('the %s pays anew at five in the morning, while its page is open', async (_, window, buy, claim) => {
  // The three rows share this body, so the 200 vouchers have to cover whichever card the row buys.
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 200 } }, { main: true })
  const page = await game.open(window)
  for (const button of [buy, claim]) {
    await game.tap(page.need(button))
    for (const popup of [GETGUBAOTIP, GETITEMTIP]) UIMgr.hide(popup)
  }
  // One second past five on the next calendar day: a login on the 3rd at 10:00 skips to the 4th at
  // 05:00:01.
  await game.skipTo(addDays(new Date(game.now).setHours(5, 0, 1, 0), 1))
  // Read after the skip, so the first claim is already counted and only the second one can raise
  // it.
  const jade = game.player.info.itemNumMap[JADE] ?? 0
  await game.tap(page.need(claim))
  expect(game.player.info.itemNumMap[JADE]).toBeGreaterThan(jade)
})

test('an order that is not paid leaves the card on sale', async () => {
  // One voucher short of the price of 30, so the order cannot be paid with vouchers and the button
  // shows money instead.
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 29 } })
  const page = await game.open(MONTHCARDACTY)
  await game.tap(page.need('common/btnBuy1'))
  expect(page.need('common/btnBuy1').active).toBe(true)
  expect(client.read(page.need('common/btnBuy1/price/label2'))).toBe('30元')
})

test('the privilege card shows its treasures as lent, and the bare number of its days', async () => {
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 100 } })
  const page = await game.open(PRIVILEGECARDACTY)
  await game.tap(page.need('btnRecharge'))
  UIMgr.hide(GETITEMTIP)
  expect([page.need('imgActivated5').active, client.read(page.need('timeNode/timeLbl'))]).toEqual([true, '30'])
  await game.tap(page.need('btnGet'))
  expect(page.need('btnGeted').active).toBe(true)
  game.expectInSync()
})

test('the lifetime card can be claimed right after its purchase; a grey button sends nothing', async () => {
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 200 } })
  const page = await game.open(PERMANENTCARACTY)
  await game.tap(page.need('right/btn_recharge'))
  UIMgr.hide(GETITEMTIP)
  const button = page.need('right/btn_get')
  expect(client.read(button.need('lab'))).toBe('领取')
  await game.tap(button)
  UIMgr.hide(GETITEMTIP)
  expect(client.read(button.need('lab'))).toBe('已领取')
  await game.tap(button)
  // The button was tapped twice, but the second tap came after the label had changed to claimed,
  // so one request is all the server may have seen.
  expect(game.server.asked(13611)).toHaveLength(1)
  game.expectInSync()
})
