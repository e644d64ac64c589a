/*
 * Tests the battle pass and the week card from purchase to expiry. Roles enter at noon on 1 March
 * 2026 with vouchers to pay for orders, and the tests then jump to later days, mostly at six, when
 * the game day has already changed at five. What a player failed to claim is looked for in his
 * mails, which appear once he makes a request after the change.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { grant } from '#server/kit.ts'
import { finishOrder } from '#server/orders.ts'
import { newRole, type Role } from './play.ts'

const [PASS, CARD] = [6001, 9001]
const [JADE, DAILY_POINTS, PASS_EXPERIENCE, VOUCHER] = [4, 29, 57_101, 212]
const BOXES = { size: 100, firstAt: 2400 }

/** The server opens on the first. */
const goToDay = (day: number, hour = 12) => vi.setSystemTime(new Date(2026, 2, day, hour))
const mailsOf = (role: Role) => Object.values(role.record.notes.mails).map(({ mailTitle }) => mailTitle)
const pay = (role: Role, { orderId }: { orderId: string }) => role.ask(12607, { gameOrderId: orderId })

/**
 * Jade starts at 0, so its later count is just what the test has brought in.
 */
function enter(experience = 0): Role {
  return newRole({ checkpoint: 210, items: { [PASS_EXPERIENCE]: experience, [VOUCHER]: 1000, [JADE]: 0 } })
}

beforeEach(() => {
  vi.useFakeTimers()
  goToDay(1)
})
afterEach(() => void vi.useRealTimers())

describe('the battle pass', () => {
  const ask = { activityId: PASS }
  const pass = (role: Role) => role.ask(13600, ask)

  test('the points of daily tasks raise its level', () => {
    const role = enter()
    // The points count as experience one for one. At 80 a level, 195 make level 2 with 35 left
    // over.
    role.change(player => grant(player, { [DAILY_POINTS]: 195 }))
    expect(pass(role)).toMatchObject({ lv: 2, exp: 35, upNum: 80, totalExp: 195, chargeState: 0 })
  })

  // Thirty levels of 80 end at 2400. More experience doesn't raise the level any further.
  test.each([
    [79, 0],
    [80, 1],
    [2399, 29],
    [2400, 30],
    [9999, 30],
  ])('%i experience are level %i', (experience, lv) => {
    expect(pass(enter(experience)).lv).toBe(lv)
  })

  test('each track of a reached level is claimed once, the paid one after the purchase', () => {
    const role = enter(80)
    // The reward of a level has the ID 57100 plus the level. Type 0 is the free track and type 1
    // the paid one.
    const claim = (type: number, level: number) => role.ask(13601, { ...ask, type, id: 57_100 + level })
    expect(claim(0, 1).rewardMap).toEqual({ 3: 10_000 })
    // These are a level already claimed, one not yet reached, and the paid track before its
    // purchase.
    for (const [type, level] of [
      [0, 1],
      [0, 2],
      [1, 1],
    ] as const) {
      expect(() => claim(type, level)).toThrow('尚未达成领取条件')
    }
    const order = role.ask(13603, ask)
    expect(pass(role).chargeState).toBe(0)
    pay(role, order)
    // The pass costs 68 of the 1000 vouchers and brings its jade at once.
    expect(role.info.itemNumMap).toMatchObject({ [VOUCHER]: 932, [JADE]: 680 })
    expect(role.info.rechargeMap).toHaveProperty(String(PASS))
    expect(() => pay(role, order)).toThrow('订单已支付')
    expect(() => role.ask(13603, ask)).toThrow('商品已售罄')
    expect(claim(1, 1).rewardMap).toEqual({ 3: 30_000 })
    // what is left: level 0 on both tracks
    expect(role.ask(13604, ask).rewardMap).toEqual({ 5: 4 })
    expect(() => role.ask(13604, ask)).toThrow('暂无可领取的奖励')
  })

  test('beyond the last level, experience fills boxes, which are opened all at once', () => {
    // 2650 experience are 250 beyond the last level, which fills two boxes. Opening them takes 200
    // and leaves 2450, with half a box still to fill.
    const role = enter(BOXES.firstAt + 2.5 * BOXES.size)
    const contents = Object.values(role.ask(13605, ask).rewardMap)
    expect(contents.length).toBeGreaterThan(0)
    expect(pass(role).totalExp).toBe(BOXES.firstAt + BOXES.size / 2)
    expect(() => role.ask(13605, ask)).toThrow('暂无可领取的奖励')
  })

  test('after four weeks the next pass begins; what was earned comes by mail, and late money as vouchers', () => {
    const role = enter(BOXES.firstAt + BOXES.size)
    const order = role.ask(13603, ask)
    // This is 28 days after the first, past the change of the game day.
    goToDay(29, 6)
    expect(pass(role)).toMatchObject({ lv: 0, totalExp: 0, commonMap: {}, vipMap: {} })
    expect(mailsOf(role)).toContain('山海战令奖励')
    // The order of the old pass can't be paid with vouchers any more. When it is finished with
    // money all the same, the price comes back as 68 vouchers, and the new pass stays unbought.
    expect(() => pay(role, order)).toThrow('商品已售罄')
    expect(role.change(player => finishOrder(player, order.orderId)).rewardMap).toEqual({ [VOUCHER]: 68 })
    expect(pass(role).chargeState).toBe(0)
  })

  test.each([
    ['nothing gets no mail', false],
    ['nothing, but has paid, gets what level 0 brings', true],
  ])('who has earned %s', (_, paid) => {
    const role = enter()
    if (paid) pay(role, role.ask(13603, ask))
    goToDay(29, 6)
    // The first request after the change settles the old pass, so the mail can be looked for only
    // afterwards.
    pass(role)
    expect(mailsOf(role).includes('山海战令奖励')).toBe(paid)
  })
})

test('the week card pays at once and on seven game days, of which a missed one comes by mail; then it sells again', () => {
  const ask = { activityId: CARD }
  const role = enter()
  const claim = () => role.ask(13621, ask)
  expect(role.ask(13620, ask)).toMatchObject({ chargeState: 0 })
  expect(claim).toThrow('尚未拥有周卡')
  pay(role, role.ask(13622, ask))
  expect(role.info.itemNumMap[JADE]).toBe(180)
  expect(() => role.ask(13622, ask)).toThrow('商品已售罄')
  // The fourth is left out, which makes the one mail below. On the first, six o'clock would lie
  // before the purchase at noon, hence 13.
  for (const day of [1, 2, 3, 5, 6, 7]) {
    goToDay(day, day === 1 ? 13 : 6)
    expect(claim().rewardMap).toHaveProperty(String(JADE), 60)
    expect(claim).toThrow('今日奖励已领取')
  }
  expect(mailsOf(role).filter(title => title === '周卡奖励')).toHaveLength(1)
  // At four on the 8th the seventh game day still runs and its reward is taken. At six the card is
  // over and can be bought again.
  goToDay(8, 4)
  expect(role.ask(13620, ask).dailyReceive).toBe(true)
  goToDay(8, 6)
  expect(role.ask(13620, ask).chargeState).toBe(0)
  expect(role.ask(13622, ask).orderId).toBeTruthy()
})
