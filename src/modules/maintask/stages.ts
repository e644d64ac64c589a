import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, GubaoResult, HeroResult, TaskRecord } from '#model/LoginSnapshot.ts'

export type Stage = Row<'TaskThreadDB'>

/** How far a player is with the main tasks. */
export interface MainTasks {
  /** The last stage whose reward is claimed; 0 before the first. */
  mainThreadId: number
  taskMainLineMap: ById<TaskRecord> | null
}

export interface TaskGains {
  addGubaoRetList?: GubaoResult[]
  addHeroRetList?: HeroResult[]
  itemNumMap: ById<number>
}

declare module '#types' {
  interface Events {
    UPDATEMAINPRO: [tasks: MainTasks]
  }
  interface Messages {
    /** The main tasks; the claim of a stage's reward, and of a task's. */
    12201: { ask: object; answer: MainTasks }
    12202: { ask: { id: number }; answer: TaskGains & { mainThreadId: number } }
    12203: { ask: { id: number }; answer: TaskGains }
    /** Claims the task that the player is led to; the next one comes as a patch. */
    11902: { ask: { id: number }; answer: object }
  }
}

export const nextStage = ({ mainThreadId }: MainTasks): Stage | undefined => DBMgr.data.TaskThreadDB[mainThreadId + 1]

export function claimedTasks({ taskMainLineMap }: MainTasks, stage: Stage): number {
  return stage.taskId.filter(id => taskMainLineMap?.[id]?.state).length
}

/** The item that a stage is advertised with. */
export function headlineOf({ rewardItemsId: [[item, count] = [0, 0]] }: Stage) {
  const { name = '', quality = 1 } = DBMgr.data.itemsDB[item] ?? {}
  return { id: item, name, quality, count: Number(count) }
}
