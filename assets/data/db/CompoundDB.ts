import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { recipes } from '../features/guild/alchemy.ts'

/** A recipe of the alchemy. */
export interface CompoundRow {
  id: number
  name: string
  /** What one success yields. */
  itemsId: Pair[]
  /** Herbs that every refining takes, at most five. */
  material: Pair[]
  /** How much of each of the five elements makes it certain. */
  element: Pair[]
  /** The item from which it is learnt. */
  parameter: number
  /** The price of one refining. */
  consume: Pair[]
}

export const links: Links<CompoundRow> = { itemsId: 'pairs', material: 'pairs', parameter: 'itemsDB', consume: 'pairs' }

export const rows = byId<CompoundRow>(recipes)
