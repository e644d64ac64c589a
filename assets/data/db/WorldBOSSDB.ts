import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A world boss. */
export interface WorldBOSSRow extends OpenRow {
  id: number
  act_id: number
}

export const rows: Rows<WorldBOSSRow> = {}
