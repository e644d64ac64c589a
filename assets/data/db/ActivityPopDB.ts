import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A poster of an activity. */
export type ActivityPopRow = OpenRow

export const rows: Rows<ActivityPopRow> = {}
