import type { OpenRow, Rows } from '#model/db.ts'

/** A bonus of the three-team competition. */
export type ArenaMultiBuffRow = OpenRow

export const rows: Rows<ArenaMultiBuffRow> = {}
