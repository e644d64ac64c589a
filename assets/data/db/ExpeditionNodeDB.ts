import type { Links, Rows } from '#model/db.ts'
import { nodeRows } from '../features/towers/penglaiMaps.ts'

/** A place on a map of the expedition: 10000 times the map, 100 times the column, and the row. */
export interface ExpeditionNodeRow {
  id: number
  mapId: number
  /** How deep in the run it lies. */
  layer: number
  /** The places that can be reached from here. */
  adjacentId: number[]
  /** What may wait here; the server draws one. */
  eventId: number[]
}

export const links: Links<ExpeditionNodeRow> = { adjacentId: 'ExpeditionNodeDB', eventId: 'ExpeditionEventDB' }

export const rows: Rows<ExpeditionNodeRow> = Object.fromEntries(nodeRows.map(row => [row.id, row]))
