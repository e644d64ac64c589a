import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A way to invite friends. */
export interface ActivityLaxinRow extends OpenRow {
  activity: number
}

export const rows: Rows<ActivityLaxinRow> = {}
