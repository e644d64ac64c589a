/*
 * Runs activities and their shop against a faked clock. Test rows are put straight into the loaded
 * tables after a role is created, then the clock is moved from day to day and the same server
 * state is asked again. One test follows which activity is on, the other how purchase limits
 * lapse.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { activity, activityGoods } from '#assets/data/activities.ts'
import { Circulate } from '#enums/Circulate.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { activityDay, isActivityRunning, openActivity } from '#server/kit.ts'
import { newRole } from './play.ts'

const once = activity(900001, '', { days: 3, circulate: Circulate.ONCE })
const repeating = activity(900002, '', { days: 3 })
/**
 * These two share group 99 and take turns, which makes a cycle of 2 + 3 = 5 days.
 */
const turns = [activity(900003, '', { days: 2, circulate: 99 }), activity(900004, '', { days: 3, circulate: 99 })]
const activities = [once, repeating, ...turns]
const daily = activityGoods(900001, repeating.id, [5, 1], [4, 10], { limitType: 1, limitQuantity: 2 })
const eachRun = activityGoods(900002, repeating.id, [5, 1], undefined, { limitType: 4, limitQuantity: 1 })

/** The server opens on the first. */
const goToDay = (day: number, hour = 12) => vi.setSystemTime(new Date(2026, 2, day, hour))

function openServer() {
  // The clock is faked and set before the role exists, so that the opening day is fixed.
  vi.useFakeTimers()
  goToDay(1)
  const role = newRole({ items: { 4: 100 } })
  for (const row of activities) DBMgr.data.activityDB[row.id] = row
  for (const row of [daily, eachRun]) DBMgr.data.activityShopDB[row.id] = row
  DBMgr.activetyLoopCirculateMap[99] = turns
  return role
}

afterEach(() => vi.useRealTimers())

test('activities run once, repeat or take turns, and change at five in the morning', () => {
  const role = openServer()
  const runningDays = (day: number, hour?: number) => {
    goToDay(day, hour)
    return role.change(player => activities.map(row => (isActivityRunning(player, row) ? activityDay(player, row) : 0)))
  }
  expect(runningDays(1)).toEqual([1, 1, 1, 0])
  // At four in the morning of the third it still counts as day 2; an hour later the turn passes
  // on.
  expect(runningDays(3, 4)).toEqual([2, 2, 2, 0])
  expect(runningDays(3, 5)).toEqual([3, 3, 0, 1])
  expect(runningDays(4)).toEqual([0, 1, 0, 2])
  expect(() => role.change(player => openActivity(player, once.id))).toThrow('活动已结束')
  const waiting = role.ask(13201).activityInfoList.find(({ id }) => id === 900003)
  // The second of the turns holds days 3 to 5, so the first returns on the 6th at five, given in
  // seconds.
  expect(waiting?.openTime).toBe(new Date(2026, 2, 6, 5).getTime() / 1000)
  // 36 days have passed: 36 % 3 = 0 gives day 1 of the repeating one, 36 % 5 = 1 gives day 2 of
  // the first turn.
  expect(runningDays(37)).toEqual([0, 1, 2, 0])
})

test("an activity's shop keeps its limits for a day or for a run", () => {
  const role = openServer()
  const buy = (id: number, num = 1) => role.ask(14316, { activityId: repeating.id, id, num })
  expect(buy(daily.id, 2)).toMatchObject({ rewardMap: { 5: 2 }, activityShopBuy: { buyNum: 2 } })
  // Two pieces at 10 each leave 80 of 100.
  expect(role.info.itemNumMap[4]).toBe(80)
  expect(() => buy(daily.id)).toThrow('超过')
  expect(() => role.ask(14316, { activityId: once.id, id: eachRun.id, num: 1 })).toThrow('下架')
  buy(eachRun.id)
  // A new day frees the daily limit, but the run lasts until day 3, so its limit holds.
  goToDay(2)
  buy(daily.id)
  expect(() => buy(eachRun.id)).toThrow('超过')
  goToDay(4)
  expect(role.ask(14315, { activityId: repeating.id }).activityShopBuyMap).toEqual({})
})
