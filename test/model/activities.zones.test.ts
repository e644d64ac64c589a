/*
 * Checks how ActivityModel turns a server clock and a pair of opening times into game days, states
 * and remaining time. Three rows made from one template are added to the activity table when the
 * module loads, and the tests share them. A test loads the timed activity through open, moves the
 * clock, and then asks the model, which reads the time from UserModel. Order matters, because each
 * call that computes a moment with at also moves the clock there.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

useTables()

/** A timed activity, a permanent one, and a timed one that the server doesn't name. */
const [TIMED, PERMANENT, UNKNOWN] = [70001, 70002, 70003]
const template = { ...DBMgr.data.activityDB[1001]!, activityId: 700, continuedTime: 7 }
Object.assign(DBMgr.data.activityDB, {
  [TIMED]: { ...template, id: TIMED },
  [PERMANENT]: { ...template, id: PERMANENT, continuedTime: 0, parentAId: TIMED },
  [UNKNOWN]: { ...template, id: UNKNOWN },
})

beforeEach(() => void vi.useFakeTimers())
afterAll(() => void vi.useRealTimers())

/** Sets the time of the server's clock by the player's own. */
function at(month: number, day: number, hour = 0, minute = 0, second = 0, millisecond = 0): number {
  // The Date constructor reads its parts in the process's time zone, so the same call gives
  // another instant once TZ has changed. Days past the end of a month roll over into the next.
  UserModel.instance.servertime = new Date(2026, month - 1, day, hour, minute, second, millisecond).getTime()
  return UserModel.instance.servertime
}

/**
 * The clock counts milliseconds and the activity's times are in seconds, hence the divisions.
 * Without a third argument an activity closes as it ends.
 */
function open(from: number, until: number, close = until): void {
  const info = { id: TIMED, openTime: from / 1000, endTime: until / 1000, closeTime: close / 1000, clearTime: 0 }
  usePlayer({ activityInfoList: [info] })
}

test.each(['Asia/Shanghai', 'America/New_York'])('in %s game days begin at five, also where clocks change', zone => {
  process.env.TZ = zone
  const days = (...time: Parameters<typeof at>) => {
    at(...time)
    return ActivityModel.activityOpenDays(TIMED)
  }
  // Four days from each of these dates cross a clock change in New York, on 8 March and on 1
  // November. Day 34 of October becomes 3 November.
  for (const [month, day] of [
    [3, 6],
    [10, 30],
  ] as const) {
    for (const hour of [3, 10]) {
      open(at(month, day, hour), at(12, 31))
      expect(days(month, day, hour, 0, 1)).toBe(1)
      // Five o'clock sharp still belongs to the day before; one millisecond later the count goes
      // up. This holds for openings at three and at ten alike.
      for (const later of [1, 4]) {
        expect(days(month, day + later, 5)).toBe(later)
        expect(days(month, day + later, 5, 0, 0, 1)).toBe(later + 1)
      }
      // The left side sets the clock to noon before activityDuration reads it, so the difference
      // is the moment the duration counts from. For an opening at three that is five o'clock on
      // the previous day.
      expect(at(month, day, 12) - ActivityModel.activityDuration(TIMED)).toBe(at(month, hour < 5 ? day - 1 : day, 5))
    }
  }
  // Midnight is ten seconds away, but the day is taken to end at 23:59:59, which leaves 9.
  at(3, 8, 23, 59, 50)
  expect(UserModel.instance.dayEndTime).toBe(9)
})

test('an activity waits, runs, is still shown, and closes, each at its very moment', () => {
  const { WAIT, DONGING, END, CLOSE } = ActivityModel.activityStatueMap
  const [start, end, close] = [at(6, 1), at(6, 3), at(6, 4)]
  open(start, end, close)
  const state = (time: number) => {
    UserModel.instance.servertime = time
    return [
      ActivityModel.activityStatue(TIMED),
      ActivityModel.activityIsOpen(TIMED),
      ActivityModel.activityIsValid(TIMED),
    ]
  }
  expect(state(start - 1)).toEqual([WAIT, false, false])
  // The clock still stands one millisecond before the start, where state left it. Even that
  // remainder is rounded up to a whole day.
  expect(ActivityModel.activityOpenRemainderDay(TIMED)).toBe(1)
  expect(state(start)).toEqual([DONGING, true, true])
  expect([ActivityModel.activityEndRemainder(TIMED), ActivityModel.activieEndRemainderDay(TIMED)]).toEqual([172_800, 2])
  expect(state(end - 1000)).toEqual([DONGING, true, true])
  expect(ActivityModel.activieEndRemainderDay(TIMED)).toBe(1)
  expect(ActivityModel.getTemplateCurActivity(700)).toBe(TIMED)
  expect(state(end)).toEqual([END, false, true])
  expect(state(close)).toEqual([CLOSE, false, false])
  expect(ActivityModel.activieEndRemainderDay(TIMED)).toBe(0)
  expect(ActivityModel.isTemplateActivity(700)).toBe(false)

  // With a closing time of 0 the state is still CLOSE, but the activity remains valid.
  open(start, end, 0)
  expect(state(close)).toEqual([CLOSE, false, true])
})

test('what the server does not name is not shown; permanent activities run all the same', () => {
  open(at(6, 1), at(6, 2))
  const state = (id: number) => [
    ActivityModel.activityStatue(id),
    ActivityModel.activityIsOpen(id),
    ActivityModel.activityIsValid(id),
  ]
  // The state is 1 for all three, so it cannot tell them apart; whether they are open does.
  expect([PERMANENT, UNKNOWN, 99].map(state)).toEqual([
    [1, true, false],
    [1, false, false],
    [1, false, false],
  ])
  // Computing the end left the clock at 2 June, when the timed activity closes, so the permanent
  // one is the only match for the template.
  expect(ActivityModel.findActivityByTempId(700).map(({ id }) => id)).toEqual([PERMANENT])
  vi.spyOn(SceneModel, 'funOpen').mockReturnValue(false)
  DBMgr.data.activityDB[PERMANENT]!.unlockId = 1
  expect([ActivityModel.activityIsOpen(PERMANENT), ActivityModel.isEndAct(700)]).toEqual([false, false])
})

test('the next rank worth fighting for in the world boss', () => {
  DBMgr.data.CommonParamDB.WORLDBOSSRANKTIPS!.value = '10|20|50'
  // The answer is one less than the highest limit that lies below the rank: 35 gives 20 - 1 = 19.
  // Rank 10 has already reached the smallest limit and gets -1, like rank 4.
  expect([4, 10, 11, 35, 100].map(rank => ActivityModel.getTargetRank(rank))).toEqual([-1, -1, 9, 19, 49])
})
