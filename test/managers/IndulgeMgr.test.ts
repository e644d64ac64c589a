/*
 * Checks the limits on playing time and payments for minors. Age, server time and the month's
 * payments are written straight onto the shared IndulgeMgr, and its verdict is read from return
 * values, INDULGETIP notices and the texts of alerts. The clock that canLogin may start has to be
 * ended with clearAll, or it would run on into the next case.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'

const told = vi.fn()
const asked = vi.spyOn(TipMgr, 'alert').mockReturnValue()
const { tip1, tip2, tip3, tip5, tip6, tip7 } = IndulgeMgr
/** June 2026: the 4th is a Thursday. */
const at = (day: number, hour: number, minute = 0) => new Date(2026, 5, day, hour, minute).getTime()

beforeEach(() => {
  vi.clearAllMocks()
  // The device clock stands at Monday 9:00, when minors may not play, so a check that used it
  // instead of servertime would refuse them every time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'], now: at(1, 9) })
  MsgMgr.on('INDULGETIP', told)
})

// On the Friday play is open from 20:00, and on the Sunday it is closed from 21:00 sharp. Thursday
// evening is refused altogether, and from 18 years on, or with no age known, there is neither
// limit nor notice.
test.each<[age: number | undefined, time: number, may: boolean, notice: object | undefined]>([
  [undefined, at(4, 3), true, undefined],
  [18, at(4, 3), true, undefined],
  [17, at(4, 20, 30), false, { str: tip3, exit: true }],
  [7, at(5, 19, 59), false, { str: tip3, exit: true }],
  [7, at(5, 20), true, { str: tip2 }],
  [15, at(7, 20, 59), true, { str: tip2 }],
  [15, at(7, 21), false, { str: tip3, exit: true }],
])('at %s years of age, at %s, an account may play: %s', (age, time, may, notice) => {
  Object.assign(IndulgeMgr, { age, servertime: time })
  expect(IndulgeMgr.canLogin).toBe(may)
  expect(told.mock.calls).toEqual(notice ? [[notice]] : [])
  IndulgeMgr.clearAll()
})

test('a minor in the game is told to leave when the hour is over, once for each check; the return to login ends it', () => {
  Object.assign(IndulgeMgr, { age: 12, servertime: at(5, 20, 59) })
  // Asking twice must not start two clocks, or the notices counted below would be doubled.
  expect([IndulgeMgr.canLogin, IndulgeMgr.canLogin]).toEqual([true, true])
  told.mockClear()
  vi.advanceTimersByTime(59_000)
  expect(told).not.toHaveBeenCalled()
  // The first 59 s end at 20:59:59 without a word; these 11 s pass 21:00 and bring exactly two
  // notices.
  vi.advanceTimersByTime(11_000)
  expect(told.mock.calls).toEqual([[{ str: tip3, exit: true }], [{ str: tip3, exit: true }]])
  IndulgeMgr.clearAll()
  expect(vi.getTimerCount()).toBe(0)
})

// At 15, 180 + 20 reaches 200 and is only asked about, while 180 + 30 is refused. At 17, 100
// passes and 101 does not. A minor whose payments are unknown is refused.
test.each<[age: number | undefined, month: number | undefined, amount: number, outcome: string]>([
  [undefined, undefined, 648, 'goes on'],
  [7, 0, 1, tip7],
  [15, 180, 20, tip5],
  [15, 180, 30, tip7],
  [17, 0, 100, tip6],
  [17, 0, 101, tip7],
  [17, undefined, 6, tip7],
])('at %s years of age, with %s yuan paid this month, %s more', (age, monthAmt, amount, outcome) => {
  Object.assign(IndulgeMgr, { age, monthAmt })
  const paid = vi.fn()
  IndulgeMgr.isCanRcharge(amount, paid)
  // A callback that ran at once means no question was put; otherwise the alert's text counts, and
  // failing that the notice's.
  const heard = paid.mock.calls.length ? 'goes on' : (asked.mock.calls[0]?.[0] ?? told.mock.calls[0]?.[0].str)
  expect(heard).toBe(outcome)
  // Answers the question with no. The callback then hears false, while a refusal never calls it.
  asked.mock.calls[0]?.[1]?.(false)
  expect(paid.mock.calls).toEqual(outcome === tip7 ? [] : [[outcome === 'goes on']])
})

test('the game server names the reason by its code', () => {
  // Code 99 is none of the limits and stays silent, so three answers give two notices.
  for (const ret of [400, 402, 99]) IndulgeMgr.onErrCb({ msgHead: { id: 1 }, data: { ret } })
  expect(told.mock.calls.map(([limit]) => limit.str)).toEqual([tip3, tip1])
})
