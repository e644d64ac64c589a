import type { Rows } from '#model/db.ts'

/** A part of the Guixu tower. */
export interface GuixuPagodaRow {
  id: number
  name: string
  layer: number
}

export const rows: Rows<GuixuPagodaRow> = {
  1: { id: 1, name: '浅海', layer: 20 },
  2: { id: 2, name: '深渊', layer: 20 },
}
