import type { OpenRow, Rows } from '#model/db.ts'

/** A piece for a soul vessel. */
export type SoulRow = OpenRow

export const rows: Rows<SoulRow> = {}
