/*
 * Takes one role through a whole sign-in round by moving the clock a day at a time, with 14075
 * counting the day and 14076 claiming its reward.
 */
import { expect, test, vi } from 'vitest'
import { DAY_MS } from '#koru/utils/time.ts'
import { newRole } from './play.ts'

test('each game day counts once; a round of thirty begins anew the day after, and what was unclaimed comes by mail', () => {
  const role = newRole({ checkpoint: 107 })
  const nextDay = () => vi.setSystemTime(Date.now() + DAY_MS)
  const days = () => role.ask(14075).signNum
  expect([days(), days()]).toEqual([1, 1])
  role.ask(14076)
  expect(() => role.ask(14076)).toThrow('暂无可领取的奖励')
  for (let day = 2; day <= 30; day++) {
    nextDay()
    expect(days()).toBe(day)
  }
  nextDay()
  expect(role.ask(14075)).toMatchObject({ signNum: 1, rewardList: [] })
  // Only the first day was claimed, yet the rest arrives in a single letter.
  const letters = Object.values(role.record.notes.mails).filter(({ mailTitle }) => mailTitle === '签到奖励')
  expect(letters).toHaveLength(1)
})
