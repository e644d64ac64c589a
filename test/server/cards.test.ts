/*
 * Buys month, privilege and lifetime cards with vouchers and follows what they pay as the faked
 * clock advances. An order is placed first and paid by a second request that carries its id;
 * claims, mails and held items are then read back from the role. Because time stands still unless
 * a test moves it, each expected sum can be counted in whole days.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { DAY_MS, HOUR_MS } from '#koru/utils/time.ts'
import { newRole, type Role } from './play.ts'

const [JADE, SUMMONS, VOUCHER, COUPON] = [4, 5, 212, 216]
const MONTH_CARDS = { activityId: 10001 }
const [COMMON, VIP] = [1, 2]

// a Thursday
beforeEach(() => void vi.useFakeTimers({ now: new Date(2031, 4, 1, 12) }))
afterEach(() => vi.useRealTimers())

const daysLater = (days: number) => vi.advanceTimersByTime(days * DAY_MS)
/**
 * An item the role has never held has no entry and counts as 0.
 */
const held = (role: Role, item: number) => role.info.itemNumMap[item] ?? 0
/**
 * Collects the reward strings of the mails with exactly this title; other mails add nothing.
 */
const letters = (role: Role, title: string) =>
  Object.values(role.record.notes.mails).flatMap(({ mailTitle, reward }) => (mailTitle === title ? reward : []))
const payByVouchers = (role: Role, { orderId = '' }: { orderId?: string }) => role.ask(12607, { gameOrderId: orderId })
const orderCard = (role: Role, cardId: number, itemId = 0) => role.ask(13627, { ...MONTH_CARDS, cardId, itemId })

test('a month card pays thirty times, from the day of its purchase on', () => {
  const role = newRole({ checkpoint: 110, items: { [VOUCHER]: 100, [JADE]: 0 } })
  const claim = () => role.ask(13626, { ...MONTH_CARDS, cardId: COMMON })
  expect(claim).toThrow('尚未拥有月卡')
  payByVouchers(role, orderCard(role, COMMON))
  expect(held(role, JADE)).toBe(300)
  expect(() => orderCard(role, COMMON)).toThrow('月卡尚未到期')
  // The day of purchase is the first of the thirty, so the loop claims before it moves the clock.
  // A second claim on the same day must fail.
  for (let day = 0; day < 30; day++) {
    claim()
    expect(claim).toThrow('今日奖励已领取')
    daysLater(1)
  }
  expect(held(role, JADE)).toBe(300 + 30 * 100)
  // After thirty days the card is gone and can be bought again. Nothing comes by mail, since no
  // day was missed.
  expect(role.ask(13625, MONTH_CARDS).monthCardResultMap).toEqual({})
  expect(letters(role, '超级月卡奖励')).toEqual([])
  payByVouchers(role, orderCard(role, COMMON))
})

test('what a month card paid on days without a login comes by mail, and nothing after its end', () => {
  const role = newRole({ checkpoint: 110, items: { [VOUCHER]: 100 } })
  payByVouchers(role, orderCard(role, COMMON))
  daysLater(3)
  expect(role.ask(13625, MONTH_CARDS).monthCardResultMap?.[COMMON]?.dailyReceive).toBe(0)
  daysLater(28)
  role.ask(13201)
  // The first login finds 3 missed days, 3 * 100 = 300, and leaves the current one open. The
  // second comes on day 31, when the other 27 days are over: 2700.
  expect(letters(role, '超级月卡奖励')).toEqual(['4:300', '4:2700'])
})

test('a coupon is spent when its order is paid, and only one order gets it', () => {
  const role = newRole({ checkpoint: 110, items: { [VOUCHER]: 200, [COUPON]: 1 } })
  expect(() => orderCard(role, COMMON, SUMMONS)).toThrow('没有可用的折扣券')
  // Placing an order does not take the coupon, so one coupon can stand in two open orders. Payment
  // decides which of them gets it.
  const [common, vip] = [orderCard(role, COMMON, COUPON), orderCard(role, VIP, COUPON)]
  expect(held(role, COUPON)).toBe(1)
  payByVouchers(role, vip)
  expect([held(role, COUPON), held(role, VOUCHER)]).toEqual([0, 200 - 48])
  expect(() => payByVouchers(role, common)).toThrow('已售罄')
  expect(() => orderCard(role, COMMON, COUPON)).toThrow('没有可用的折扣券')
})

test('the privilege card lends its treasures for as long as it runs', () => {
  const role = newRole({ checkpoint: 110, items: { [VOUCHER]: 100 } })
  const card = { activityId: 12001 }
  payByVouchers(role, role.ask(13630, card))
  const { endTime } = role.ask(13628, card)
  // Thirty days are counted from five in the morning of the purchase day, not from noon.
  expect(endTime).toBe(new Date(2031, 4, 31, 5).getTime())
  const lent = Object.values(role.info.gubaoMap).filter(({ expireTime }) => expireTime)
  expect(lent).toHaveLength(5)
  role.ask(13629, card)
  expect(role.ask(13628, card)).toMatchObject({ chargeState: 1, dailyReceive: 1 })
  // An hour past the end the card has to read as not bought, and its recharge entry is cleared so
  // that it can be sold again.
  vi.setSystemTime(endTime + HOUR_MS)
  expect(role.ask(13628, card)).toMatchObject({ chargeState: 0, dailyReceive: 0 })
  expect(role.info.rechargeMap).toEqual({})
})

test('a claim on the lifetime card takes whatever is due: the day’s and, from Monday on, the week’s reward', () => {
  const role = newRole({ checkpoint: 110, items: { [VOUCHER]: 500 } })
  payByVouchers(role, role.ask(13613, { activityId: 7001 }))
  const claim = () => Object.keys(role.ask(13611).rewardMap).map(Number)
  // Number-like keys come in ascending order, so this list does not depend on how the server
  // builds the map.
  expect(claim()).toEqual([3, JADE, SUMMONS, 7023])
  expect(claim).toThrow('暂无可领取的奖励')
  daysLater(1)
  expect(claim()).toEqual([3, JADE])
  daysLater(3)
  expect(claim()).toEqual([3, JADE, SUMMONS, 7023])
  // Saturday and Sunday went by without a claim, and what they were due arrives in a single
  // letter.
  expect(letters(role, '终身卡奖励')).toEqual(['3:20000&4:100'])
})

test('a pack that the first recharge recommends counts as bought at its lower price too', () => {
  const role = newRole({ checkpoint: 110, items: { [VOUCHER]: 100, [COUPON]: 1 } })
  expect(() => role.ask(12605, { id: 1, rechargeId: 6 })).toThrow('商品暂未上架')
  // The card bought with the coupon is the only purchase here, so the reward of pack 1 opens
  // although less than the full price was paid.
  payByVouchers(role, orderCard(role, COMMON, COUPON))
  expect(role.ask(12603)).toMatchObject({ idList: [8], payAwardMap: { 1: { awardPro: 0 } } })
  role.ask(12604, { id: 1 })
  expect(() => role.ask(12604, { id: 1 })).toThrow('暂无可领取的奖励')
  expect(() => role.ask(12604, { id: 2 })).toThrow('暂无可领取的奖励')
})
