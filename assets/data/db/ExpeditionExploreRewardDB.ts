import type { Links, Pair, Rows } from '#model/db.ts'
import { exploreRewardRows } from '../features/towers/penglaiGoods.ts'

/** A reward box of the expedition. */
export interface ExpeditionExploreRewardRow {
  id: number
  /** The layer at which it opens. */
  hierarchy: number
  reward: Pair[]
}

export const links: Links<ExpeditionExploreRewardRow> = { reward: 'pairs' }

export const rows: Rows<ExpeditionExploreRewardRow> = Object.fromEntries(exploreRewardRows.map(row => [row.id, row]))
