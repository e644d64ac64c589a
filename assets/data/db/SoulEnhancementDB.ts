import type { OpenRow, Rows } from '#model/db.ts'

/** A level of the souls of one quality. */
export interface SoulEnhancementRow extends OpenRow {
  id: number
  quality: number
}

export const rows: Rows<SoulEnhancementRow> = {}
