import type { OpenRow, Rows } from '#model/db.ts'

/** A line of a story scene of an activity. */
export type DramaplotHDRow = OpenRow

export const rows: Rows<DramaplotHDRow> = {}
