import type { OpenRow, Rows } from '#model/db.ts'

/** An offer of an activity shop. */
export interface ActivityShopRow extends OpenRow {
  id: number
  getActivityId: number
}

export const rows: Rows<ActivityShopRow> = {}
