import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A day of growth of the opening weeks. */
export type SevenDaysGrowTaskRow = OpenRow

export const rows: Rows<SevenDaysGrowTaskRow> = {}
