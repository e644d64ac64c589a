import type { OpenRow, Rows } from '#model/db.ts'

/** A soul that can be cast. */
export interface SoulCastRow extends OpenRow {
  id: number
  quality: number
}

export const rows: Rows<SoulCastRow> = {}
