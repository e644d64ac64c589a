import type { OpenRow, Rows } from '#model/db.ts'

/** An affix of a soul vessel. */
export type SoulAffixRow = OpenRow

export const rows: Rows<SoulAffixRow> = {}
