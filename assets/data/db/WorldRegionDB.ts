import type { OpenRow, Rows } from '#model/db.ts'

/** A region. */
export type WorldRegionRow = OpenRow

export const rows: Rows<WorldRegionRow> = {}
