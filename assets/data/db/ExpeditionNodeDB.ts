import type { OpenRow, Rows } from '#model/db.ts'

/** A place on such a map. */
export interface ExpeditionNodeRow extends OpenRow {
  id: number
  mapId: number
}

export const rows: Rows<ExpeditionNodeRow> = {}
