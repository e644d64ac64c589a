import type { OpenRow, Rows } from '#model/db.ts'

/** A ship. */
export type EscortRow = OpenRow

export const rows: Rows<EscortRow> = {}
