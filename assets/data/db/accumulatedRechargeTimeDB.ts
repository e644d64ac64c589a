import type { OpenRow, Rows } from '#model/db.ts'

/** A step of the top-up rewards of a period. */
export interface AccumulatedRechargeTimeRow extends OpenRow {
  id: number
  activityType: number
}

export const rows: Rows<AccumulatedRechargeTimeRow> = {}
