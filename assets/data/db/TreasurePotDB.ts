import type { OpenRow, Rows } from '#model/db.ts'

/** A day of the treasure pot. */
export interface TreasurePotRow extends OpenRow {
  id: number
  issue: number
}

export const rows: Rows<TreasurePotRow> = {}
