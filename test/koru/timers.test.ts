/*
 * Checks timers that run on game time, timers that run on the wall clock, work that is split into
 * batches, and a limit on repeated taps. Game time moves only when frames() hands seconds to
 * doTick, while the other timers follow Vitest's fake clock. What the timers call is collected in
 * one shared list, so the expected arrays prove order as well as number.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { log } from '#engine'
import { ClickUtil } from '#koru/ticker/ClickUtil.ts'
import { TDMgr } from '#koru/ticker/TDMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'

let calls: unknown[] = []
const note = (...values: unknown[]) => void calls.push(...values)

beforeEach(() => {
  calls = []
  vi.useFakeTimers()
})
afterEach(() => {
  // The ticker is shared by the tests, so a timer left over here would run on into the frames of
  // the next one.
  TickerMgr.clearAll()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const frames = (count: number, seconds = 0.02) => {
  for (let i = 0; i < count; i++) TickerMgr.instance.doTick(seconds)
}

test('game time: once after the delay, again after each period, as often as a period fits into a frame', () => {
  TickerMgr.setTimeout(0.1, note, 'once', 7)
  const often = TickerMgr.setInterval(0.01, () => note('often'))
  // What is left of a frame counts towards the next period: in ten frames of 0.02 it runs at 0.06,
  // 0.1, 0.16 and 0.2, four times. Starting from zero after each run would give three.
  const slow = TickerMgr.setInterval(0.05, () => note('slow'))
  frames(4)
  expect(calls.filter(call => call === 'often')).toHaveLength(8)
  expect(calls).not.toContain('once')
  TickerMgr.clearInterval(often)
  frames(6)
  expect(calls.filter(call => call !== 'often')).toEqual(['slow', 'once', 7, 'slow', 'slow', 'slow'])
  TickerMgr.clearTimeout(slow)
  expect(TickerMgr.instance.length).toBe(0)
})

test('game time: timers may end one another and begin new ones while they run', () => {
  // The first timer reads this variable when it runs, by which time it holds the id that is
  // assigned further down.
  let victim = 0
  TickerMgr.setTimeout(0.02, () => {
    note('first')
    TickerMgr.clearTimeout(victim)
    TickerMgr.setTimeout(0.02, note, 'next')
  })
  victim = TickerMgr.setTimeout(0.02, note, 'victim')
  TickerMgr.setTimeout(0.02, note, 'last')
  frames(1)
  expect(calls).toEqual(['first', 'last'])
  frames(1)
  expect(calls).toEqual(['first', 'last', 'next'])
})

test('game time: a failing timer is dropped, and those after it wait one frame', () => {
  const warn = vi.spyOn(log, 'warn').mockImplementation(() => {})
  TickerMgr.setInterval(0.02, () => {
    throw new Error('broken')
  })
  TickerMgr.setInterval(0.02, () => note('ok'))
  frames(1)
  expect(calls).toEqual([])
  expect(warn).toHaveBeenCalledWith('timetickerror 0', expect.any(Error))
  // A frame of no length is enough to remove the failed timer. The time of the broken frame is not
  // made up for the other one, which runs once after the next 0.02.
  frames(1, 0)
  expect(TickerMgr.instance.length).toBe(1)
  frames(1)
  expect(calls).toEqual(['ok'])
})

test('game time: a count can start anew and take another delay', () => {
  const id = TickerMgr.setTimeout(0.1, note, 'done')
  frames(4)
  // By now 0.08 has passed, more than the new delay of 0.06. Because the count starts anew, two
  // more frames reach 0.04 and the third ends it.
  TickerMgr.resetTimer(id)
  TickerMgr.resetTime(id, 0.06)
  frames(2)
  expect(calls).toEqual([])
  frames(1)
  expect(calls).toEqual(['done'])
})

test('the wall clock ends all its timers at once', () => {
  TimeMgr.setTimeout(note, 100, 'a', 'b')
  TimeMgr.setTimeout(note, 300, 'late')
  // Due at 80 and 160, around the timeout at 100; the clear at 170 comes before the timeout at
  // 300.
  TimeMgr.setInterval(() => note('i'), 80)
  vi.advanceTimersByTime(170)
  TimeMgr.clearAll()
  vi.advanceTimersByTime(1000)
  expect(calls).toEqual(['i', 'a', 'b', 'i'])
})

test('divided work counts on from batch to batch, outlives a clear once begun, and can be stopped', () => {
  TDMgr.createTD(note, 100, 3, 2)
  vi.advanceTimersByTime(150)
  expect(calls).toEqual([0, 1, 2])
  TimeMgr.clearAll()
  vi.advanceTimersByTime(1000)
  expect(calls).toEqual([0, 1, 2, 3, 4, 5])

  // A delay and a batch size of 0 still make progress, one index at a time, so two calls have been
  // made when the job is stopped.
  const job = TDMgr.createTD(note, 0, 0, 9)
  vi.advanceTimersByTime(2)
  job.stop()
  vi.advanceTimersByTime(1000)
  expect(calls.slice(6)).toEqual([0, 1])
})

test('a tap that is refused does not push the next one back', () => {
  // The refusal at 1500 leaves 0 as the start of the wait, so 2000 passes; 3999 is 1999 after that
  // and fails. A clock that was set back does not lock the key.
  const taps = [0, 1500, 2000, 3999, 4000, -5000].map(at => {
    vi.setSystemTime(1e12 + at)
    return ClickUtil.check('tap')
  })
  expect(taps).toEqual([true, false, true, false, true, true])
  expect(ClickUtil.check('other')).toBe(true)
})
