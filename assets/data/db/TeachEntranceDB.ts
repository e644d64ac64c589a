import type { OpenRow, Rows } from '#model/db.ts'

/** A group of lessons. */
export type TeachEntranceRow = OpenRow

export const rows: Rows<TeachEntranceRow> = {}
