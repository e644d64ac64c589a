import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { courseRows } from '../lessons/rows.ts'

/** A course of lessons. */
export interface TeachEntranceRow {
  id: number
  groupname: string
  /** For finishing all of its lessons. */
  firstreward: Pair[]
  /** Pairs of a `LessonLock` and its value, which all must hold. */
  grouplock: Num[][]
}

export const links: Links<TeachEntranceRow> = { firstreward: 'pairs' }

export const rows: Rows<TeachEntranceRow> = courseRows
