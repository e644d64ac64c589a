import type { OpenRow, Rows } from '#model/db.ts'

/** A step of the growth fund. */
export interface ActivityFundRow extends OpenRow {
  id: number
  activity: number
  stage: number
}

export const rows: Rows<ActivityFundRow> = {}
