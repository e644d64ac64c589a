import type { OpenRow, Rows } from '#model/db.ts'

/** A sentence of the guild journal. */
export type GuildjournalRow = OpenRow

export const rows: Rows<GuildjournalRow> = {}
