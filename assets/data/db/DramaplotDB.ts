import type { OpenRow, Rows } from '#model/db.ts'

/** A line of a story scene. */
export type DramaplotRow = OpenRow

export const rows: Rows<DramaplotRow> = {}
