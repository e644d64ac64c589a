import { TaskDB } from '#db/index.ts'
import type { DailyTasks } from '#model/user/PlayerCache.ts'
import { dayStart } from './clock.ts'
import { handlers } from './handlers.ts'
import type { Player } from './Player.ts'

declare module './Player.ts' {
  interface Replies {
    10809?: DailyTasks
  }
  interface Notes {
    /** The game day that the daily tasks belong to. */
    taskDay?: number
  }
}

const MAIN = 1
/** Daily tasks, and the boxes for their points. */
const DAILY = [2, 3]
/** Counts the days on which the player came. */
const COME = 311

export const tasks = handlers(
  { 10809: (player, _, { now }) => dailyTasks(player, now) },
  {
    enter(player, { now }) {
      dailyTasks(player, now)
      const { info } = player
      const first = Object.values(TaskDB).find(({ typeTask }) => typeTask === MAIN)
      if (info.tgId || !first) return
      info.tgId = first.id
      info.tgMap[first.id] = { taskId: first.id, progress: 0, state: false }
    },
  },
)

/** The tasks of this game day; every day begins with new ones. */
function dailyTasks({ replies, notes }: Player, now: number): DailyTasks {
  const day = dayStart(now)
  const current = replies[10809]
  if (current && notes.taskDay === day) return current
  const rows = Object.values(TaskDB).filter(({ typeTask }) => DAILY.includes(typeTask))
  const records = rows.map(({ id, type }) => [id, { taskId: id, progress: type === COME ? 1 : 0, state: false }])
  notes.taskDay = day
  replies[10809] = { taskDailyMap: Object.fromEntries(records) }
  return replies[10809]
}
