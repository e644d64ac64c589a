import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A lesson. */
export interface TeachTollgateRow extends OpenRow {
  id: number
  group: number
}

export const rows: Rows<TeachTollgateRow> = {}
