import type { OpenRow, Rows } from '#model/db.ts'

/** A lesson. */
export interface TeachTollgateRow extends OpenRow {
  id: number
  group: number
}

export const rows: Rows<TeachTollgateRow> = {}
