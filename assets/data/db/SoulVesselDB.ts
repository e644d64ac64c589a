import type { OpenRow, Rows } from '#model/db.ts'

/** A level of a soul vessel. */
export interface SoulVesselRow extends OpenRow {
  id: number
  type: number
  level: number
}

export const rows: Rows<SoulVesselRow> = {}
