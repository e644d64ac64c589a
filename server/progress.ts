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

/**
 * What tasks ask for: the `type` of a task's row. Its last parameter is the target; one before it names the subject,
 * such as the item. A deed is reported with `progress` by the feature in which it is done. A state is measured, by the
 * feature that lists it under `measures`. A feature may use further numbers of its own, from 400 on.
 */
export const Goal = {
  // States
  LEVEL: 301,
  CHECKPOINT: 302,
  GUIXU_FLOOR: 303,
  /** Heroes who have reached the order that is the subject, or the first. */
  HEROES_OF_ORDER: 306,
  HEROES: 307,
  HEROES_OF_LEVEL: 308,
  HEROES_OF_STARS: 309,
  DAILY_POINTS: 310,
  TREASURES: 331,
  CREATURES: 332,
  FRIENDS: 333,
  POWER: 334,
  ARENA_RANK: 335,
  MULTI_ARENA_RANK: 336,
  /** The best stage of the daily dungeon that is the subject. */
  DAILY_DUNGEON_STAGE: 341,

  // Deeds
  SUMMON: 304,
  HERO_LEVEL_UP: 305,
  LOGIN_DAY: 311,
  IDLE_CLAIM: 312,
  MAIN_LINE_FIGHT: 313,
  QUICK_BATTLE: 314,
  DISPATCH: 315,
  SHOP_PURCHASE: 316,
  ARENA_FIGHT: 317,
  ARENA_WIN: 318,
  GUIXU_FIGHT: 319,
  DAILY_DUNGEON_FIGHT: 320,
  GUILD_DONATION: 321,
  GUILD_BOSS_FIGHT: 322,
  GUILD_DUEL_FIGHT: 323,
  GUILD_BANQUET: 324,
  FRIEND_GIFT: 325,
  HERO_ORDER_UP: 350,
  HERO_STAR_UP: 351,
  EQUIPMENT_WORN: 352,
  EQUIPMENT_FORGED: 353,
  ARTIFACT_LEVEL_UP: 354,
  ARTIFACT_SUMMON: 355,
  TREASURE_DRAW: 356,
  TREASURE_UPGRADE: 357,
  SOUL_ENHANCE: 358,
  CREATURE_FEED: 359,
  CREATURE_GATHER: 360,
  MULTI_ARENA_FIGHT: 361,
  ESCORT: 362,
  ESCORT_ROBBERY: 363,
  RACE_TOWER_FIGHT: 364,
  KUNLUN_FIGHT: 365,
  PENGLAI_STEP: 366,
  LABYRINTH_FIGHT: 367,
  SECRET_AREA_FIGHT: 368,
  DAOYUN_FIGHT: 369,
  WORLD_BOSS_FIGHT: 370,
  STRONGHOLD_FIGHT: 371,
  PILL_REFINED: 372,
  /** `pay` and `grant` report these two, with the item as the subject. */
  SPEND_ITEM: 380,
  GAIN_ITEM: 381,
  /** Yuan of paid orders. */
  RECHARGE: 382,
} as const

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
    if (counts) record.progress = Math.min(record.progress + amount, DBMgr.getTaskProNeed(row))
  }
  for (const feature of player.turn.features) feature.onProgress?.(player, { goal, amount, subject })
}

/** How much of a deed the player has done since his first day. */
export function totalOf({ notes }: Player, goal: number, subject = 0): number {
  return notes.totals?.[subject ? `${goal}:${subject}` : goal] ?? 0
}

/** Brings the tasks up to date that ask for a state or a lifetime's deeds. The end of every request does so by itself. */
export function measureTasks(player: Player): void {
  for (const { record, row, lifetime } of openTasks(player)) {
    const measure = entryOf(player.turn, feature => feature.measures?.[row.type])
    if (measure) record.progress = measure(player, subjectOf(row))
    else if (lifetime) record.progress = Math.min(totalOf(player, row.type, subjectOf(row)), DBMgr.getTaskProNeed(row))
  }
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
