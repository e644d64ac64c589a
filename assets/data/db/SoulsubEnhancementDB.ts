import type { OpenRow, Rows } from '#model/db.ts'

/** A grade of a secondary attribute. */
export type SoulsubEnhancementRow = OpenRow

export const rows: Rows<SoulsubEnhancementRow> = {}
