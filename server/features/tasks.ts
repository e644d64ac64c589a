import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { DailyTasks } from '#model/user/PlayerCache.ts'
import { defineFeature, newTasks } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Replies {
    10809: DailyTasks
  }
}

const tasksOf = (...kinds: number[]) => Object.values(DBMgr.data.TaskDB).filter(row => kinds.includes(row.typeTask))

export default defineFeature({
  replies: { 10809: { taskDailyMap: {} } },
  messages: { 10809: ({ replies }) => replies[10809] },
  tasks: ({ info, replies }) => [
    { records: replies[10809].taskDailyMap, rows: DBMgr.data.TaskDB },
    { records: info.tgMap, rows: DBMgr.data.TaskDB, lifetime: true },
  ],
  newDay({ replies }) {
    replies[10809].taskDailyMap = newTasks(tasksOf(TaskKind.DAILY, TaskKind.DAILY_BOX))
  },
})
