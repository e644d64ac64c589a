import type { Links, Pair, Rows } from '#model/db.ts'

/** Rewards by rank in the store activity. */
export interface StoreRankingRewardsRow {
  id: number
  getactivityId: number
  ranking: number[]
  reward: Pair[]
}

export const links: Links<StoreRankingRewardsRow> = { reward: 'pairs' }

export const rows: Rows<StoreRankingRewardsRow> = {}
