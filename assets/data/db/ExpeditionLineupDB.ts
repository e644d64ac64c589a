import type { Links, Rows } from '#model/db.ts'
import { lineUpRows } from '../features/towers/penglaiGuards.ts'

/** The guards of a node of the expedition. */
export interface ExpeditionLineupRow {
  id: number
  /** Their roles, in slot order. */
  ranks: number[]
  /** The treasure that they bring along. */
  gubao: number
}

export const links: Links<ExpeditionLineupRow> = { ranks: 'RoleDB', gubao: 'ActiveGubaoDB' }

export const rows: Rows<ExpeditionLineupRow> = Object.fromEntries(lineUpRows.map(row => [row.id, row]))
