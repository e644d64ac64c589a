import type { OpenRow, Rows } from '#model/db.ts'

/** A level of a stronghold. */
export interface StrongholdLevelRow extends OpenRow {
  id: number
  strongholdId: number
}

export const rows: Rows<StrongholdLevelRow> = {}
