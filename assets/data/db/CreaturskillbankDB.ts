import type { OpenRow, Rows } from '#model/db.ts'

/** A skill that creatures can learn. */
export type CreaturskillbankRow = OpenRow

export const rows: Rows<CreaturskillbankRow> = {}
