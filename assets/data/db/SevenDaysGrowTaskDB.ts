import type { OpenRow, Rows } from '#model/db.ts'

/** A day of growth of the opening weeks. */
export type SevenDaysGrowTaskRow = OpenRow

export const rows: Rows<SevenDaysGrowTaskRow> = {}
