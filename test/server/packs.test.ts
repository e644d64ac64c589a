/*
 * Tests how packs are sold: their limits, the return of daily and weekly ones, the conditions that
 * hold them back and the payment. Request 13802 either hands a pack over at once or answers an
 * order, and the pack of an order counts when that is paid. Orders are paid with vouchers through
 * 12607 or finished directly with finishOrder.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { DAY_MS } from '#koru/utils/time.ts'
import { finishOrder } from '#server/orders.ts'
import { newRole, type Role } from './play.ts'

const [FREE_DAILY, FOR_JADE, FOR_MONEY, AFTER_TWO_OTHERS, FREE_WEEKLY] = [58001, 58002, 58003, 58004, 58011]
const payByVouchers = (role: Role, gameOrderId = '') => role.ask(12607, { gameOrderId })
/**
 * Buys in two steps: 13802 opens the order, whose ID is then paid with vouchers.
 */
const buy = (role: Role, id: number) => payByVouchers(role, role.ask(13802, { id }).orderId)

afterEach(() => vi.useRealTimers())

test('daily packs return at five, weekly ones on Monday', () => {
  // This is a Saturday at noon, so the first day added leads to Sunday and the second to Monday.
  vi.useFakeTimers({ now: new Date(2031, 0, 4, 12) })
  const role = newRole({ checkpoint: 210, items: { 4: 500 } })
  const bought = () => Object.values(role.ask(13801).buyNumMap).map(({ id, buyNum }) => [id, buyNum])
  for (const id of [FREE_DAILY, FOR_JADE, FREE_WEEKLY]) role.ask(13802, { id })
  expect(role.ask(13802, { id: FOR_JADE }).packageBuyNum).toEqual({ id: FOR_JADE, buyNum: 2 })
  expect(() => role.ask(13802, { id: FOR_JADE })).toThrow('礼包已售罄')
  // Two purchases cost 144 together, and packs bring back 60, which leaves 416. The refused third
  // one takes nothing.
  expect(role.info.itemNumMap[4]).toBe(500 - 144 + 10 + 50)

  vi.advanceTimersByTime(DAY_MS)
  expect(bought()).toEqual([[FREE_WEEKLY, 1]])
  vi.advanceTimersByTime(DAY_MS)
  expect(bought()).toEqual([])
})

// A condition that isn't met is refused with the same words as a pack that is used up.
test.each([
  ['another pack was bought twice', AFTER_TWO_OTHERS],
  ['its feature is open', 58005],
  ['enough was paid', 58016],
])('a pack is not sold before %s', (_, id) => {
  expect(() => newRole({ checkpoint: 210 }).ask(13802, { id })).toThrow('礼包已售罄')
})

test('whoever asks late for an order hears how much he has now', () => {
  const role = newRole({ checkpoint: 210, items: { 4: 0 } })
  const { orderId } = role.ask(12602, { id: 1 })
  role.change(player => finishOrder(player, orderId))
  const bought = role.info.itemNumMap[4]!
  role.ask(13802, { id: FOR_JADE })
  const { itemNumMap, rewardMap } = role.ask(12606, { orderId })
  // The player began with 0, so the reward equals what he had right after the order. The count
  // must be the present one, lowered by the pack bought since.
  expect([rewardMap[4], itemNumMap[4]]).toEqual([bought, role.info.itemNumMap[4]])
  expect(itemNumMap[4]).toBeLessThan(bought)
})

test('a pack for money counts when it is paid, and opens the one that waits for it', () => {
  const role = newRole({ checkpoint: 210, items: { 212: 100 } })
  const { orderId = '' } = role.ask(13802, { id: FOR_MONEY })
  // An order that is only opened doesn't count as a purchase.
  expect(role.ask(13801).buyNumMap).toEqual({})
  const confirmation = role.change(player => finishOrder(player, orderId))
  expect(confirmation).toMatchObject({ packageBuyNum: { id: FOR_MONEY, buyNum: 1 }, payTotalNum: 6 })
  buy(role, FOR_MONEY)
  buy(role, AFTER_TWO_OTHERS)
  // The first purchase was finished directly and took no vouchers. The two others took 6 and 30,
  // so 64 are left.
  expect(role.info.itemNumMap[212]).toBe(100 - 6 - 30)
})
