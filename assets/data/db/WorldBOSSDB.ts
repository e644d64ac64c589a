import type { OpenRow, Rows } from '#model/db.ts'

/** A world boss. */
export interface WorldBOSSRow extends OpenRow {
  id: number
  act_id: number
}

export const rows: Rows<WorldBOSSRow> = {}
