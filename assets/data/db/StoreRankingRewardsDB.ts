import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { storeRankRewards } from '../features/events/store.ts'

/** Rewards by rank in the store rotation. */
export interface StoreRankingRewardsRow {
  id: number
  getactivityId: number
  /** First and last rank. */
  ranking: number[]
  reward: Pair[]
}

export const links: Links<StoreRankingRewardsRow> = { reward: 'pairs' }

export const rows = byId(storeRankRewards)
