import type { OpenRow, Rows } from '#model/db.ts'

/** What the treasure hunt can give. */
export interface TreasureHuntingProbabilityRow extends OpenRow {
  id: number
  activity: number
}

export const rows: Rows<TreasureHuntingProbabilityRow> = {}
