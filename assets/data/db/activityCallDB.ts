import type { OpenRow, Rows } from '#model/db.ts'

/** A goal of the summon activity. */
export interface ActivityCallRow extends OpenRow {
  id: number
  activity: number
  wheel: number
}

export const rows: Rows<ActivityCallRow> = {}
