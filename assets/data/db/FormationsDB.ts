import type { OpenRow, Rows } from '#model/db.ts'

/** A formation. */
export interface FormationsRow extends OpenRow {
  id: number
}

export const rows: Rows<FormationsRow> = {}
