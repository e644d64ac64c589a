import type { OpenRow, Rows } from '#model/db.ts'

/** A tier of the store activity. */
export interface StoreGradesRow extends OpenRow {
  id: number
  getActivityId: number
  wheel: number
}

export const rows: Rows<StoreGradesRow> = {}
