import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int, num, sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** Other tables of tasks have these two columns too. */
type Task = Pick<Row<'TaskDB'>, 'type' | 'parameter'>

const CHECKPOINT = 302
const GUIXU = 303
const RANKS = [335, 336]
const DAILY_DUNGEON = 341

/** A task's progress on the scale of `getTaskProNeed`, from what the server counts. */
export function getTaskPro(task: Task, value: Num | undefined): number {
  const progress = num(value)
  if (!progress) return 0
  if (RANKS.includes(task.type)) return progress <= num(task.parameter[0]) ? 1 : 0
  const steps = stepsOf(task)
  return steps ? place(steps, progress) : progress
}

/** The progress at which a task is done. */
export function getTaskProNeed(task: Task): number {
  if (RANKS.includes(task.type)) return 1
  const steps = stepsOf(task)
  if (steps) return place(steps, int(task.parameter[task.type === DAILY_DUNGEON ? 1 : 0]))
  return num(task.parameter.at(-1))
}

/** For tasks that name a stage: the stages in order. */
function stepsOf(task: Task): readonly Num[] | undefined {
  if (task.type === CHECKPOINT) return DBMgr.checkpointIds
  if (task.type === GUIXU) return DBMgr.guixuChapterIds
  if (task.type === DAILY_DUNGEON) return (DBMgr.copyEverydays[task.parameter[0] ?? 0] ?? []).map(row => row.id)
  return undefined
}

function place(steps: readonly Num[], id: number): number {
  return steps.findIndex(step => sameId(step, id)) + 1
}
