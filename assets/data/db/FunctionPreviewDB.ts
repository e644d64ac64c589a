import type { OpenRow, Rows } from '#model/db.ts'

/** A feature announced before it opens. */
export interface FunctionPreviewRow extends OpenRow {
  id: number
  functionID: number
}

export const rows: Rows<FunctionPreviewRow> = {}
