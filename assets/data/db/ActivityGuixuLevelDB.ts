import type { OpenRow, Rows } from '#model/db.ts'

/** A goal of the Guixu activity. */
export interface ActivityGuixuLevelRow extends OpenRow {
  id: number
  activityId: number
}

export const rows: Rows<ActivityGuixuLevelRow> = {}
