import type { OpenRow, Rows } from '#model/db.ts'

/** A chest of the competition. */
export type ArenaMultiCaseRow = OpenRow

export const rows: Rows<ArenaMultiCaseRow> = {}
