import type { OpenRow, Rows } from '#model/db.ts'

/** A stage of a formation. */
export interface FormationsStageRow extends OpenRow {
  id: number
  type: number
}

export const rows: Rows<FormationsStageRow> = {}
