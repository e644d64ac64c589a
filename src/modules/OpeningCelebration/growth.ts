import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

// What the growth tasks' page and the server agree on.

export type GrowthRow = Row<'SevenDaysGrowTaskDB'>

export const GROWTH_TEMPLATE = 13

export interface GrowthInfo {
  taskSevenGrowMap: ById<TaskRecord>
  growValue: number
  /** The milestones that were claimed. */
  rewardList?: number[] | null
}

declare module '#types' {
  interface Messages {
    13690: { ask: { aId: number }; answer: GrowthInfo }
    /** Claims a task. */
    13691: { ask: { taskId: number }; answer: { growValue: number } }
    /** Claims a milestone; `itemNumMap` is what it has brought. */
    13696: {
      ask: { configId: number }
      answer: { rewardList: number[]; itemNumMap: ById<number>; shareResult?: GainResult }
    }
  }
}

const rowsOf = (activity: number, type: number) =>
  Object.values(DBMgr.data.SevenDaysGrowTaskDB).filter(row => row.getActivityId === activity && row.type === type)

export const growthDays = (activity: number): GrowthRow[] => rowsOf(activity, 1)
export const growthMilestones = (activity: number): GrowthRow | undefined => rowsOf(activity, 2)[0]
