import type { OpenRow, Rows } from '#model/db.ts'

/** Souls that suit a hero. */
export type SoulSuggestRow = OpenRow

export const rows: Rows<SoulSuggestRow> = {}
