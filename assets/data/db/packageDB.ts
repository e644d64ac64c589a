import type { OpenRow, Rows } from '#model/db.ts'

/** A gift pack. */
export interface PackageRow extends OpenRow {
  id: number
  type: number
  getActivityId: number
}

export const rows: Rows<PackageRow> = {}
