import { DBMgr } from '#managers/DBMgr.ts'
import type { Rows } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { entryOf } from './handlers.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'

declare module './types.ts' {
  interface Notes {
    /** All progress ever reported, by goal, and by "goal:subject". */
    totals?: ById<number>
  }
}

export { Goal } from '#enums/Goal.ts'

export interface Progress {
  goal: number
  amount: number
  /** What it was done with; 0 for nothing in particular. */
  subject: number
}

/** The columns that the rows of every table of tasks have. */
export interface TaskRow {
  id: number
  type: number
  parameter: Num[]
}

/** Records of tasks by their id, and the table in which their rows are. */
export interface TaskList {
  records: ById<TaskRecord>
  rows: Rows<TaskRow>
  /** Deeds count from the player's first day on, and not only since the record was made. */
  lifetime?: boolean
}

/** Reports a deed to every task, achievement and activity that counts it. */
export function progress(player: Player, goal: number, amount = 1, subject = 0): void {
  player.notes.totals ??= {}
  const { totals } = player.notes
  for (const key of subject ? [goal, `${goal}:${subject}`] : [goal]) totals[key] = (totals[key] ?? 0) + amount
  for (const { record, row, lifetime } of openTasks(player)) {
    const counts = !lifetime && row.type === goal && [0, subject].includes(subjectOf(row))
    if (counts) setProgress(record, row, record.progress + amount)
  }
  for (const feature of player.turn.features) feature.onProgress?.(player, { goal, amount, subject })
}

/** How much of a deed the player has done since his first day. */
export function totalOf({ notes }: Player, goal: number, subject = 0): number {
  return notes.totals?.[subject ? `${goal}:${subject}` : goal] ?? 0
}

/** How far the player is in a state, or how much of a deed he has ever done. */
export function reached(player: Player, goal: number, subject = 0): number {
  const measure = entryOf(player.turn, feature => feature.measures?.[goal])
  return measure ? measure(player, subject) : totalOf(player, goal, subject)
}

/**
 * Brings the tasks up to date that ask for a state, for a lifetime's deeds, or for deeds of which none are left. The end
 * of every request does so by itself.
 */
export function measureTasks(player: Player): void {
  // many tasks ask for the same, and the total power takes long to add up
  const measured = new Map<string, number | undefined>()
  for (const { record, row, lifetime } of openTasks(player)) {
    const subject = subjectOf(row)
    const key = `${row.type}:${subject}`
    if (!measured.has(key)) measured.set(key, measure(player, row.type, subject))
    const progress = measured.get(key) ?? (lifetime ? totalOf(player, row.type, subject) : undefined)
    if (progress !== undefined) setProgress(record, row, progress)
  }
}

/** Deeds are counted one by one and not measured, as long as there are any left to do. */
function measure(player: Player, goal: number, subject: number): number | undefined {
  const isExhausted = entryOf(player.turn, feature => feature.exhausted?.[goal])
  if (isExhausted?.(player)) return Number.POSITIVE_INFINITY
  return entryOf(player.turn, feature => feature.measures?.[goal])?.(player, subject)
}

/** Progress stops at the goal, which the row names as the record counts: a stage by its id, a rank by its number. */
function setProgress(record: TaskRecord, row: TaskRow, progress: number): void {
  record.progress = progress
  if (isDone(row, record)) record.progress = Number(row.parameter.at(-1))
}

/** Fresh records for these rows. */
export function newTasks(rows: readonly { id: number }[]): ById<TaskRecord> {
  return Object.fromEntries(rows.map(({ id }) => [id, { taskId: id, progress: 0, state: false }]))
}

/** Whether a task is done, and its reward not claimed yet. */
export function isClaimable(row: TaskRow | undefined, record: TaskRecord | undefined): boolean {
  return !!row && !!record && !record.state && isDone(row, record)
}

/** Marks a task as claimed, or refuses the request. The reward is for the caller to grant. */
export function claimTask(row: TaskRow, record: TaskRecord | undefined): TaskRecord {
  ensure(record && isDone(row, record), '任务尚未完成')
  ensure(!record.state, '奖励已领取')
  record.state = true
  return record
}

function isDone(row: TaskRow, record: TaskRecord): boolean {
  return DBMgr.getTaskPro(row, record.progress) >= DBMgr.getTaskProNeed(row)
}

function subjectOf({ parameter }: TaskRow): number {
  return parameter.length > 1 ? Number(parameter[0]) : 0
}

/** A task that is done stays done, even where the state that it asked for is lost again. */
function* openTasks(player: Player) {
  for (const { records, rows, lifetime } of player.turn.features.flatMap(feature => feature.tasks?.(player) ?? [])) {
    for (const [id, record] of Object.entries(records)) {
      const row = rows[id]
      if (row && !record.state && !isDone(row, record)) yield { record, row, lifetime }
    }
  }
}
