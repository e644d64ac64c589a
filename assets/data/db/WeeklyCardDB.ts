import type { OpenRow, Rows } from '#model/db.ts'

/** The week card. */
export type WeeklyCardRow = OpenRow

export const rows: Rows<WeeklyCardRow> = {}
