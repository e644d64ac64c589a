import type { OpenRow, Rows } from '#model/db.ts'

/** A line of a side story. */
export type BranchLineRow = OpenRow

export const rows: Rows<BranchLineRow> = {}
