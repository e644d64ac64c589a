import type { OpenRow, Rows } from '#model/db.ts'

/** A board of the link game. */
export type WorldGameLayoutRow = OpenRow

export const rows: Rows<WorldGameLayoutRow> = {}
