import type { OpenRow, Rows } from '#model/db.ts'

/** A reward for the stars of a hero. */
export interface AscendingStarRow extends OpenRow {
  rewardID: number
}

export const rows: Rows<AscendingStarRow> = {}
