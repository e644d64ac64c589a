import { type Stage, stageOf } from '#common/claims.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'

export type Task = Row<'TaskDB'>

/** How far the player is with a task. */
export interface Standing {
  task: Task
  progress: number
  need: number
  stage: Stage
}

export function standingOf(task: Task, records: ById<Omit<TaskRecord, 'taskId'>> | null | undefined): Standing {
  const record = records?.[task.id]
  const progress = DBMgr.getTaskPro(task, record?.progress)
  const need = DBMgr.getTaskProNeed(task)
  return { task, progress, need, stage: stageOf(!!record && progress >= need, record?.state) }
}

/** The first task of a chain that is not claimed, or else its last. */
export function currentOf(chain: readonly Task[], records: ById<TaskRecord> | undefined): Standing | undefined {
  const task = chain.find(({ id }) => !records?.[id]?.state) ?? chain.at(-1)
  return task && standingOf(task, records)
}

/** The current task of each group, those to be claimed first. */
export function currentOfGroups(
  groups: Readonly<Record<string, readonly Task[] | undefined>>,
  records: ById<TaskRecord> | undefined,
): Standing[] {
  return Object.values(groups)
    .flatMap(chain => currentOf(chain ?? [], records) ?? [])
    .sort((a, b) => a.stage - b.stage)
}

export function tasksOfKind(kind: number): readonly Task[] {
  return DBMgr.taskType[kind] ?? []
}
