import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A formation. */
export interface FormationsRow extends OpenRow {
  id: number
}

export const rows: Rows<FormationsRow> = {}
