import { expect, test, vi } from 'vitest'
import { features } from '#server/features.ts'
import { tableOf } from '#server/handlers.ts'
import { newPlayer } from '#server/newplayer.ts'
import type { Player } from '#server/Player.ts'
import { State } from '#server/State.ts'
import { Turn } from '#server/Turn.ts'

const messages = tableOf<Player>(features.map(feature => feature.messages ?? {}))
const state = new State()
const FIRST_DAY = new Date(2026, 2, 6, 12).getTime()

/** One request of the only player, who is made at the first one. */
function ask(id: number, data: Record<string, unknown> = {}) {
  const turn = new Turn(state)
  const player = turn.player(1) ?? turn.create(newPlayer(1, 1, 'test', turn.now))
  if (!state.players.size) for (const feature of features) feature.enter?.(player, turn)
  const answer = messages.get(id)?.(player, data, turn)
  turn.commit()
  return { answer, info: player.info }
}

test('a player gets new tasks with every game day, and activities that run', () => {
  vi.useFakeTimers({ now: FIRST_DAY })
  const tasks = structuredClone(ask(10809).answer)
  expect(tasks).toHaveProperty('taskDailyMap.2001', { taskId: 2001, progress: 1, state: false })
  vi.setSystemTime(new Date(2026, 2, 7, 4, 59))
  expect(ask(10809).answer).toEqual(tasks)
  state.players.get(1)!.replies[10809]!.taskDailyMap[2001]!.state = true
  vi.setSystemTime(new Date(2026, 2, 7, 5))
  expect(ask(10809).answer).toEqual(tasks)

  for (const days of [0, 29, 30, 400]) {
    const now = FIRST_DAY + days * 86_400_000
    vi.setSystemTime(now)
    const [activity] = ask(13201).info.activityInfoList
    expect(activity!.openTime * 1000).toBeLessThanOrEqual(now)
    expect(activity!.endTime * 1000).toBeGreaterThan(now)
  }
  vi.useRealTimers()
})

test('heroes take only occupation skills that the player has', () => {
  const { info } = ask(13712)
  const [hero = 0] = info.mainHeroList ?? []
  expect(() => ask(10221, { heroToSpMap: { [hero]: 12 } })).toThrow('尚未拥有')
  state.players.get(1)!.replies[10001].loginAdditionInfo.occupSkillMap[12] = { id: 12, lv: 1 }
  expect(ask(10221, { heroToSpMap: { [hero]: 12 } }).info.heroMap[hero]?.spSkillId).toBe(12)
})
