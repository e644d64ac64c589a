import { afterEach, expect, test, vi } from 'vitest'
import { DAY_MS } from '#koru/utils/time.ts'
import { newRole } from './play.ts'

const FIRST_DAY = new Date(2026, 2, 6, 12).getTime()

afterEach(() => vi.useRealTimers())

test('a player gets new tasks with every game day, and activities that run', () => {
  vi.useFakeTimers({ now: FIRST_DAY })
  const role = newRole()
  const loginTask = () => role.ask(10809).taskDailyMap[2001]
  expect(loginTask()).toEqual({ taskId: 2001, progress: 1, state: false })
  role.change(({ replies }) => Object.assign(replies[10809].taskDailyMap[2001]!, { state: true }))
  vi.setSystemTime(new Date(2026, 2, 7, 4, 59))
  expect(loginTask()?.state).toBe(true)
  vi.setSystemTime(new Date(2026, 2, 7, 5))
  expect(loginTask()).toEqual({ taskId: 2001, progress: 1, state: false })

  for (const days of [1, 29, 30, 400]) {
    const now = FIRST_DAY + days * DAY_MS
    vi.setSystemTime(now)
    for (const { openTime, endTime } of role.ask(13201).activityInfoList) {
      expect(openTime * 1000).toBeLessThanOrEqual(now)
      expect(endTime * 1000).toBeGreaterThan(now)
    }
  }
})

test('heroes take only occupation skills that the player has', () => {
  const role = newRole()
  const [hero = 0] = role.info.mainHeroList ?? []
  expect(() => role.ask(10221, { heroToSpMap: { [hero]: 12 } })).toThrow('尚未拥有')
  role.change(({ info }) => Object.assign(info.occupSkillMap, { 12: { id: 12, lv: 1 } }))
  role.ask(10221, { heroToSpMap: { [hero]: 12 } })
  expect(role.info.heroMap[hero]?.spSkillId).toBe(12)
})

test('a grown player can be made', () => {
  expect(newRole({ grown: true, level: 50 }).info.baseInfo.userLv).toBe(50)
})
