import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A made-up captain of a ship. */
export type EscortrobotRow = OpenRow

export const rows: Rows<EscortrobotRow> = {}
