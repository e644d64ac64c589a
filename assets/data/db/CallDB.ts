import type { OpenRow, Rows } from '#model/db.ts'

/** A pool to summon from. */
export interface CallRow extends OpenRow {
  id: number
  cardType: number
  racialType: number
}

export const rows: Rows<CallRow> = {}
