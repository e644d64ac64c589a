import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'

// What the hero collection's page and the server agree on.

/** The event's activity. */
export const HERO_COLLECTION = 5001
/** Rows of `HeroMusterDB`. */
export const Muster = { TITLES: 1000, TASKS: 1001 } as const

export type CollectionRecords = ById<Omit<TaskRecord, 'taskId'>>

declare module '#types' {
  interface Messages {
    10811: { ask: object; answer: { taskActivityMap: CollectionRecords | null } }
    /** Claims a task. */
    10812: { ask: { id: number }; answer: { updateTaskList: TaskRecord[] } }
  }
}
