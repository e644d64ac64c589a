/*
 * Exposes the stages built in `mainTasks.ts` as a table, and declares that their `taskId` entries
 * point into `TaskDB`.
 */
import type { Links, Pair, Rows } from '#model/db.ts'
import { mainTaskStages } from '../mainTasks.ts'

/** A stage of the main tasks. */
export interface TaskThreadRow {
  id: number
  icon: string
  rewardItemsId: Pair[]
  taskId: number[]
}

export const links: Links<TaskThreadRow> = { taskId: 'TaskDB', rewardItemsId: 'pairs' }

export const rows: Rows<TaskThreadRow> = mainTaskStages
