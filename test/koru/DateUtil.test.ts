/*
 * Checks the formatting and calendar arithmetic of `DateUtil`. A table of finished calls covers
 * what depends only on its arguments, and one test sets the device clock and the server's time ten
 * days apart for what depends on now. Expected times are built with `at`, in milliseconds, and
 * divided by 1000 where a function counts in seconds.
 */
import { expect, test, vi } from 'vitest'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/**
 * Months count from 1 here, so `at(3, 5)` is 5 March 2024, midnight in local time. 2024 is a leap
 * year, which the row for 29 February needs.
 */
const at = (month: number, day: number, hour = 0, minute = 0, second = 0, year = 2024) =>
  new Date(year, month - 1, day, hour, minute, second).getTime()

test.each<[made: unknown, wanted: unknown]>([
  [DateUtil.dateFormat('Y-M-D h:m:s', at(3, 5, 7, 8, 9)), '2024-3-5 07:08:09'],
  [DateUtil.dateFormat('M月D日 h:m', new Date(at(12, 31, 23, 59))), '12月31日 23:59'],
  [DateUtil.secondsFormat(3725), '01:02:05'],
  [DateUtil.secondsFormat(360000), '100:00:00'],
  [DateUtil.secondsFormat(3600000), '1000:00:00'],
  [DateUtil.secondsFormat(125, 'm:s'), '02:05'],
  [DateUtil.secondsFormat(6000, 'm:s'), '100:00'],
  [DateUtil.secondsFormat(-3), '00:00:00'],
  [DateUtil.secondsFormat(90061, 'd天h时'), '01天01时'],
  [DateUtil.secondsDateFormat('d:h:m:s', 90061), '01:01:01:01'],
  [DateUtil.getBaseFiveOClockTime(at(6, 1, 4, 59)), at(5, 31, 5)],
  [DateUtil.getBaseFiveOClockTime(at(6, 10, 5)), at(6, 10, 5)],
  [DateUtil.getDayFiveTime(at(6, 10, 1)), at(6, 10, 5)],
  [DateUtil.getTimestamp(20240305), at(3, 5)],
  [DateUtil.curDayHasTime(at(2, 29, 13) / 1000), at(3, 1) / 1000],
  [DateUtil.getSurplusTime(at(3, 5, 12) / 1000, 3, 6), 43200],
  [DateUtil.getTimeByMonthdaya(at(3, 31, 12) / 1000, 3, 31), 43200],
  [DateUtil.getTimeByMonthdaya(at(12, 31, 12) / 1000, 1, 1), 43200],
  [DateUtil.getTimeByMonthdaya(at(3, 5) / 1000, 3, 4), 0],
  [DateUtil.getTimeByMonthdaya(at(3, 5) / 1000, 3, 4, true), (at(3, 5, 0, 0, 0, 2025) - at(3, 5)) / 1000],
])('%j is %j', (made, wanted) => expect(made).toEqual(wanted))

test('tells by the server clock how long ago or how many days ahead a time is', () => {
  vi.useFakeTimers({ now: at(6, 10, 3) })
  UserModel.instance.servertime = at(6, 20, 3)
  // With the id and its values as the text, the test needs no language table: 59 minutes give
  // `1729 1`, 23 hours `1565 23`.
  vi.spyOn(DBMgr, 'getLang').mockImplementation((id, ...values) => `${id} ${values}`)
  const past = [at(6, 21), at(6, 20, 2, 1), at(6, 19, 4), at(6, 17), at(5, 31), at(5, 1)]
  expect(past.map(time => DateUtil.getTimeDiffDisplayText(time))).toEqual([
    '1729 1',
    '1729 1',
    '1565 23',
    '1564 三',
    '1698 二',
    '1699 一',
  ])
  // That is 3 days and 1 hour ahead of the server's time. The answer has to stay 3 after the two
  // hours that pass below.
  const ahead = at(6, 23, 4)
  expect(DateUtil.distanceDay(ahead)).toBe(3)
  vi.advanceTimersByTime(2 * 3600_000)
  expect(DateUtil.distanceDay(ahead)).toBe(3)
  vi.useRealTimers()
})
