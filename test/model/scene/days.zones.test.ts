/*
 * Checks the rules of SceneModel that depend on the calendar: unlocking by day or weekday, refresh
 * times, rank locks and daily reminders. Each check sets UserModel's clock with at and then asks
 * the model. The first test runs in two zones, one of which changes its clocks within the dates
 * used. Since at moves the clock even when it just computes an expected value, the model has to be
 * asked first.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'

useTables()
beforeEach(() => void vi.useFakeTimers())
afterAll(() => void vi.useRealTimers())

/** Sets the server's clock to a time of March 2026, in the player's zone. */
function at(day: number, hour = 0, minute = 0, second = 0): number {
  UserModel.instance.servertime = new Date(2026, 2, day, hour, minute, second).getTime()
  return UserModel.instance.servertime
}

// In New York clocks go forward on the 8th, a Sunday.
test.each(['Asia/Shanghai', 'America/New_York'])('days, weeks and features in %s begin at five', zone => {
  process.env.TZ = zone
  const tell = vi.spyOn(TipMgr, 'langTip').mockReturnValue()
  const row = DBMgr.data.FunctionUnlockDB[6]!
  // Row 6 is rewritten for each question, so one feature can stand for different kinds of
  // condition.
  const isOpen = (condition: number[], parameter: number[]) => {
    Object.assign(row, { condition, parameter })
    return SceneModel.funOpen(6, true)
  }
  for (const hour of [3, 10, 23]) {
    // The server opens on the 6th whatever the hour, and the hour must not matter: the fourth day
    // starts right after five on the 9th in each round.
    usePlayer({ openServerTime: at(6, hour) / 1000 })
    const SUNDAY = 0
    const FRIDAY = 5

    at(9, 5)
    expect(isOpen([14], [4])).toBe(false)
    at(9, 5, 0, 1)
    expect(isOpen([14], [4])).toBe(true)

    // The first Friday from the third day on is the 13th.
    at(7, 12)
    expect(isOpen([19], [3, FRIDAY])).toBe(false)
    expect(tell).toHaveBeenLastCalledWith(2399, 1 + 5)
    // At noon on the 7th five days and some hours remain, which is told as 6. At five sharp on the
    // 13th the feature is still shut and the tip says 1; a second later it is open.
    at(13, 5)
    expect(isOpen([19], [3, FRIDAY])).toBe(false)
    expect(tell).toHaveBeenLastCalledWith(2399, 1)
    at(13, 5, 0, 1)
    expect(isOpen([19], [3, FRIDAY])).toBe(true)
    // The third day is itself a Sunday.
    at(8, 5, 0, 1)
    expect(isOpen([19], [3, SUNDAY])).toBe(true)
  }

  const next = (time: () => number, ...now: Parameters<typeof at>) => {
    at(...now)
    return time()
  }
  // Taken off the model like this, both functions are called without a receiver and must not need
  // one.
  const { getEveryDayRefreshTime: daily, getEveryWeekRefreshTime: weekly } = SceneModel
  expect(next(daily, 7, 4, 59)).toBe(at(7, 5))
  expect(next(daily, 7, 5)).toBe(at(8, 5))
  expect(next(weekly, 8, 23)).toBe(at(9, 5))
  expect(next(weekly, 9, 4, 59)).toBe(at(9, 5))
  // Five o'clock sharp on Monday the 9th already belongs to the new week, so the next refresh is
  // the 16th.
  expect(next(weekly, 9, 5)).toBe(at(16, 5))
  expect(next(weekly, 2, 5)).toBe(at(9, 5))

  // Clocks go back on the first of November.
  const left = [new Date(2026, 9, 30, 23), new Date(2026, 10, 1), new Date(2026, 10, 2), new Date(2026, 10, 9)].map(
    now => {
      UserModel.instance.servertime = now.getTime()
      return SceneModel.daysUntilDate(SceneModel.formatDate('2026|11|2'))
    },
  )
  // Calendar days are counted, not spans of 24 hours: 23:00 on 30 October is 3 days before 2
  // November, and 1 November counts as one day although it lasts 25 hours in New York. A date that
  // has passed gives 0, not a negative number.
  expect(left).toEqual([3, 1, 0, 0])
})

test('ranks stand still on the day of their settlement until it is done', () => {
  const settled = at(10, 22) / 1000
  // The lock begins at midnight and includes 22:00 itself, the moment of settlement; one second
  // later it is lifted.
  const locked = [at(9, 23, 59, 59), at(10), at(10, 22), at(10, 22, 0, 1)].map(time => {
    UserModel.instance.servertime = time
    return SceneModel.isRankLocked(settled)
  })
  expect(locked).toEqual([false, true, true, false])
})

test('who does not want to be asked today is asked again tomorrow', () => {
  const asks = (...now: Parameters<typeof at>) => {
    at(...now)
    return SceneModel.getFucEveryDayEnable('tip')
  }
  expect(asks(10, 12)).toBe(true)
  SceneModel.setFucEveryDayEnable('tip', true)
  // The choice made at noon on the 10th lasts past midnight until five, when the new game day
  // begins.
  expect([asks(11, 4, 59), asks(11, 5)]).toEqual([false, true])
})
