import type { OpenRow, Rows } from '#model/db.ts'

/** An ore of the gathering map. */
export interface CreaturCollectingRow extends OpenRow {
  id: number
  group: number
}

export const rows: Rows<CreaturCollectingRow> = {}
