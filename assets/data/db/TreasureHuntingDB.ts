import type { OpenRow, Rows } from '#model/db.ts'

/** A place on the treasure hunt. */
export interface TreasureHuntingRow extends OpenRow {
  id: number
  circle: number
}

export const rows: Rows<TreasureHuntingRow> = {}
