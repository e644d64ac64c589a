import type { OpenRow, Rows } from '#model/db.ts'

/** A storey of the treasure hunt. */
export interface TreasureHuntingStoreyRow extends OpenRow {
  id: number
  activity: number
}

export const rows: Rows<TreasureHuntingStoreyRow> = {}
