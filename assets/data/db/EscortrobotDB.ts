import type { OpenRow, Rows } from '#model/db.ts'

/** A made-up captain of a ship. */
export type EscortrobotRow = OpenRow

export const rows: Rows<EscortrobotRow> = {}
