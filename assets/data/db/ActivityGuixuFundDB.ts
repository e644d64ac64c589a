import type { OpenRow, Rows } from '#model/db.ts'

/** A step of the Guixu fund. */
export interface ActivityGuixuFundRow extends OpenRow {
  id: number
  activity: number
  stage: number
}

export const rows: Rows<ActivityGuixuFundRow> = {}
