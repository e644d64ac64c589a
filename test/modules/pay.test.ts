/*
 * Tests buying jade and the rewards for the recharge points that come with it. Purchases are paid
 * with vouchers, so they finish without any outside payment, and the amounts are read from the
 * server's player. The reward pages are checked through whichever page currently stands in the
 * middle.
 */
import { expect, test } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { openFeatures } from '#test/tables.ts'

const { GETITEMTIP, PAY, PAYCONFIRMTIP, PAYREWARD } = UIEnums
const [JADE, POINTS, VOUCHER] = [4, 121, 212]
const held = () => [JADE, POINTS, VOUCHER].map(item => game.player.info.itemNumMap[item] ?? 0)

test('a tier costs what it says, doubles once, and brings recharge points', async () => {
  // 65 vouchers pay for two purchases at 30 and leave 5, too few for a third.
  await game.login({ checkpoint: 210, items: { [JADE]: 0, [VOUCHER]: 65 } })
  const page = await game.open(PAY)
  const [, tier] = page.need('content').children
  const buy = async () => {
    await game.tap(tier!.need('btnBuy'))
    await game.tap(`${PAYCONFIRMTIP}:btnConfirm`)
    UIMgr.hide(GETITEMTIP)
  }
  expect(client.read(tier!.need('btnBuy/voucher/voucherLbl'))).toBe('30')
  await buy()
  // The first purchase brings the tier's 300 jade twice. The second adds only 300, for 900 in all.
  expect(held()).toEqual([600, 30, 35])
  expect(tier!.need('bq_chongzhi_scsb').active).toBe(false)
  await buy()
  expect(held()).toEqual([900, 60, 5])
  // Once the vouchers don't suffice, the button goes back to the price in money.
  expect(client.read(tier!.need('btnBuy/money'))).toBe('30元')
  game.expectInSync()
})

test('treasures are made in their order, and the next one comes into view', async () => {
  openFeatures(Feature.RECHARGE_REWARDS)
  await game.login({ checkpoint: 210, items: { [POINTS]: 100 } })
  const page = await game.open(PAYREWARD)
  // The page in the middle is the active one at x 0. It is searched for anew each time, as turning
  // moves the pages.
  const inView = () => page.need('PageView').children.find(({ x, active }) => active && x === 0)!
  const button = () => inView().need('pulic_btn_yellow')
  const first = client.read(inView().need('lab_name'))
  // a drag that begins on the button only turns the page
  for (const way of [-200, 200]) {
    client.drag(button(), way, 0)
    await game.pass(1)
  }
  expect([game.server.asked(13902), client.read(inView().need('lab_name'))]).toEqual([[], first])
  expect(client.read(button().need('lb'))).toBe('领取')
  await game.tap(button())
  await game.pass(1)
  expect(client.read(inView().need('lab_name'))).not.toBe(first)
  // 32 of the 100 points are left after the first treasure, so the next one, at 198, can't be
  // made, and the button offers a way to more points instead.
  expect([client.read(button().need('lb')), client.read(inView().need('bar/lab_pro'))]).toEqual(['获取福缘', '32/198'])
  await expect(game.ask(13902)).rejects.toThrow('不足')
  game.expectInSync()
})
