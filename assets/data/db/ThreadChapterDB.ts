import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { chapterRows } from '../mainLine/rows.ts'

/** A chapter of the main line; the ids are 1, 2, 3, ... */
export interface ThreadChapterRow {
  id: number
  name: string
  /** Picture of the map; its parts end in 1, 2 and 3. */
  chapterMap: string
  lineCoordinate: Num[][]
  /** How much of the route is travelled at each map point, 0 to 1. */
  segment: number[]
  /** Size of a monster group on the idle strip, and its weight. */
  quantity: Pair[]
  /** The monsters of the idle strip. */
  roleId: number[]
}

export const links: Links<ThreadChapterRow> = { roleId: 'RoleDB' }

export const rows: Rows<ThreadChapterRow> = chapterRows
