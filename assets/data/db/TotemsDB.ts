import type { OpenRow, Rows } from '#model/db.ts'

/** A hero's totem. */
export type TotemsRow = OpenRow

export const rows: Rows<TotemsRow> = {}
