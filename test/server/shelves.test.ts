/*
 * Tests what the shops and activities sell, give away and refuse to a role that pays with
 * vouchers. A purchase has two steps: an order message returns an order id, and 12607 then pays
 * it. Stock is checked at both, so an order that was accepted can still fail at payment. The clock
 * is faked before each test, so roles start at a fixed time and daily limits are crossed by moving
 * it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { DAY_MS } from '#koru/utils/time.ts'
import { newRole, type Role } from './play.ts'

const VOUCHER = 212
const [NEWBIE_GIFTS, GRADE_FUND, GUIXU_FUND] = [1001, 8001, 20_001]
const [FREE, FOR_JADE, ONE_YUAN, BUNDLE] = [58_301, 58_302, 58_303, 58_307]
const LATE_GIFT = 58_324

// Starting at noon keeps steps of whole days well away from the hour at which the day changes.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2031, 0, 8, 12) }))
afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

/**
 * Takes the answer of an order as it is, so a test can place several orders first and choose which
 * to pay.
 */
const pay = (role: Role, { orderId = '' }: { orderId?: string }) => role.ask(12607, { gameOrderId: orderId })
const topUp = (role: Role) => pay(role, role.ask(12602, { id: 1 }))
const vouchers = (role: Role) => role.info.itemNumMap[VOUCHER] ?? 0

test('of the must-buys either the bundle is sold or single packs, also when both are ordered first', () => {
  const role = newRole({ checkpoint: 210, items: { [VOUCHER]: 100 } })
  const order = (id: number) => role.ask(13802, { id })
  role.ask(13802, { id: FREE })
  // Both orders pass because nothing is paid yet. Paying the bundle then shuts out the single
  // pack, although that was ordered earlier.
  const [single, bundle] = [order(ONE_YUAN), order(BUNDLE)]
  pay(role, bundle)
  expect(() => pay(role, single)).toThrow('商品已售罄')
  expect(() => order(FOR_JADE)).toThrow('礼包已售罄')
  // Only the bundle's 18 vouchers are gone, so the payment that failed cost nothing.
  expect(vouchers(role)).toBe(100 - 18)

  // On the next day the choice is open again, and this time the single pack shuts out the bundle.
  vi.advanceTimersByTime(DAY_MS)
  pay(role, order(ONE_YUAN))
  expect(() => order(BUNDLE)).toThrow('礼包已售罄')
})

test("a newcomer's gift sells as often as it says, and some wait for what was paid", () => {
  const role = newRole({ checkpoint: 210, items: { [VOUCHER]: 100 } })
  const order = (id: number) => role.ask(13202, { activityId: NEWBIE_GIFTS, id })
  expect(() => order(LATE_GIFT)).toThrow('商品已售罄')
  // An order reserves nothing: both are accepted for a gift that sells once, and the first payment
  // uses it up. The 6 vouchers are taken once, which leaves 94.
  const [first, second] = [order(1), order(1)]
  pay(role, first)
  expect(() => pay(role, second)).toThrow('商品已售罄')
  expect([vouchers(role), role.ask(13201).buyNumMap]).toEqual([94, { 1: 1 }])
  // A further top-up raises what has been paid far enough for the gift that was refused above.
  pay(role, role.ask(12602, { id: 2 }))
  expect(order(LATE_GIFT)).toMatchObject({ rechargeId: LATE_GIFT })
})

test('the free box opens once a game day, for seven days', () => {
  const role = newRole({ checkpoint: 210 })
  const open = () => role.ask(13203, { activityId: NEWBIE_GIFTS }).awardItemMap
  // The clock moves on after each claim, so after the seventh round it stands on the eighth day,
  // when the refusal changes from claimed to over.
  for (let day = 1; day <= 7; day++) {
    expect(open()).toMatchObject({ 4: 20 })
    expect(open).toThrow('奖励已领取')
    vi.advanceTimersByTime(DAY_MS)
  }
  expect(open).toThrow('活动已结束')
})

test('a fund pays what is reached, the paid half once its stage is bought', () => {
  const role = newRole({ checkpoint: 210, level: 11, items: { 4: 0, [VOUCHER]: 100 } })
  const stage = (stageId: number) => ({ activityId: GRADE_FUND, stageId })
  expect(role.ask(13616, stage(1)).rewardMap).toEqual({ 4: 60 })
  expect(() => role.ask(13616, stage(1))).toThrow('暂无可领取的奖励')
  expect(() => role.ask(13617, stage(2))).toThrow('商品已售罄')
  pay(role, role.ask(13617, stage(1)))
  expect(role.info.rechargeMap).toHaveProperty(`${GRADE_FUND}`)
  // The same claim now pays the bought half only; the 60 from the free half do not come a second
  // time.
  expect(role.ask(13616, stage(1)).rewardMap).toEqual({ 4: 540, 5: 1, 7023: 1, 78: 20 })
  expect(() => role.ask(13617, stage(1))).toThrow('商品已售罄')

  role.change(({ info }) => {
    info.baseInfo.userLv = 22
  })
  // The entry is looked for after another request, once the server has had occasion to act on the
  // new level.
  role.ask(13201)
  expect(role.info.rechargeMap).not.toHaveProperty(`${GRADE_FUND}`)
})

test('the fund of the tower counts storeys across its mountains', () => {
  const role = newRole({ checkpoint: 210, storey: 2003 })
  const claim = (stageId: number) => role.ask(14087, { activityId: GUIXU_FUND, stageId })
  expect(Object.keys(role.ask(14086, { activityId: GUIXU_FUND }).activityFundMap)).toEqual(['1', '2', '3', '4', '5'])
  expect(claim(1).rewardMap).toEqual({ 37: 500 })
  expect(() => claim(2)).toThrow('暂无可领取的奖励')
})

test('the treasure pot pays on days with a top-up, and its luck is the chance of a grand prize', () => {
  const role = newRole({ checkpoint: 210, items: { [VOUCHER]: 1000 } })
  // With the draw fixed at 0.6 the luck, which grows from day to day, suffices on the third day
  // and then starts low again. At 0.4 the second day after that win is enough.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.6)
  const prizes = []
  for (let day = 1; day <= 4; day++) {
    expect(() => role.ask(14651, { configId: day })).toThrow('暂无可领取的奖励')
    topUp(role)
    prizes.push(role.ask(14651, { configId: day }).grandMap !== undefined)
    expect(() => role.ask(14651, { configId: day })).toThrow('暂无可领取的奖励')
    vi.advanceTimersByTime(DAY_MS)
  }
  expect(prizes).toEqual([false, false, true, false])
  random.mockReturnValue(0.4)
  topUp(role)
  expect(role.ask(14651, { configId: 5 }).grandMap).toBeDefined()

  // With the four days of the loop this makes nine, so the role is on the first day of the second
  // pot and nothing carries over.
  vi.advanceTimersByTime(5 * DAY_MS)
  expect(role.ask(14650)).toEqual(
    expect.objectContaining({ treasurePot: { potId: 2, receivedMap: {} }, receiveDay: 1, localPayNum: 0 }),
  )
})
