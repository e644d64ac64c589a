import type { Rows } from '#model/db.ts'
import { mapRows } from '../features/towers/penglaiMaps.ts'

/** A map of the expedition. */
export interface ExpeditionMapRow {
  id: number
  /** Number of columns, and rows of the tallest one. */
  size: number[]
}

export const rows: Rows<ExpeditionMapRow> = Object.fromEntries(mapRows.map(row => [row.id, row]))
