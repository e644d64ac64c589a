import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { cardRows } from '../features/pvp/competition.ts'

/** A card that a series of the competition may end with. */
export interface ArenaMultiRewardRow {
  id: number
  /** The first pair is the prize. */
  reward: Pair[]
  weight: number
}

export const links: Links<ArenaMultiRewardRow> = { reward: 'pairs' }

export const rows: Rows<ArenaMultiRewardRow> = byId(cardRows)
