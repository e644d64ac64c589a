import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A piece for a soul vessel. */
export type SoulRow = OpenRow

export const rows: Rows<SoulRow> = {}
