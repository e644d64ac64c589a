import type { OpenRow, Rows } from '#model/db.ts'

/** A way to invite friends. */
export interface ActivityLaxinRow extends OpenRow {
  activity: number
}

export const rows: Rows<ActivityLaxinRow> = {}
