import type { Links, Pair, Rows } from '#model/db.ts'

/** A recipe of the alchemy. */
export interface CompoundRow {
  id: number
  name: string
  itemsId: number
  material: Pair[]
  element: Pair[]
  parameter: number
  consume: Pair[]
}

export const links: Links<CompoundRow> = { material: 'pairs', element: 'pairs', consume: 'pairs' }

export const rows: Rows<CompoundRow> = {}
