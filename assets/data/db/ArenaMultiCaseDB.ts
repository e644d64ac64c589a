import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { chestRows } from '../features/pvp/competition.ts'

/** A chest for the victories of a week in the competition. */
export interface ArenaMultiCaseRow {
  id: number
  /** How many it takes. */
  victory: number
  reward: Pair[]
}

export const links: Links<ArenaMultiCaseRow> = { reward: 'pairs' }

export const rows: Rows<ArenaMultiCaseRow> = byId(chestRows)
