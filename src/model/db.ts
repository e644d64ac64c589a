import type * as Sheets from '#db/index.ts'
import type { Num } from '#types'

/** The rows of one table by their id. Walked, they come in ascending id order; names come last. */
export type Rows<R> = Record<string, R>

/** An item and how many of it: a cost or a reward. */
export type Pair = [item: Num, count: Num]

/** An attribute's key and its value. */
export type Attr = [key: string, value: Num]

/** What a column may hold. */
export type Cell = Num | Cell[]

/** A row of a table whose columns no feature has written down yet. */
export interface OpenRow {
  [column: string]: Cell
}

/** What the battle reads of a stage, in every mode's table. */
export interface StageRow {
  id: number
  monsterWaveID: number[]
  /** Seconds. */
  time: number
  /** The background under prefab/bgs. */
  sceneImage: string
}

/**
 * Which columns of a table name rows of another one; "pairs" are items with their counts. `npm run check` follows them:
 * `export const links: Links<TaskRow> = { getWayID: 'ItemsGetWayDB', rewardItemsId: 'pairs' }`
 */
export type Links<R> = { [Column in keyof R]?: TableName | 'pairs' }

export type TableName = keyof typeof Sheets
/** The row of a table: `Row<'TaskDB'>`. */
export type Row<T extends TableName> = (typeof Sheets)[T] extends Rows<infer R> ? R : never
export type Tables = { [T in TableName]: Rows<Row<T>> }
