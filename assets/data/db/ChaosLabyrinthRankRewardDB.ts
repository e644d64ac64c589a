import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { rankRewardRows } from '../features/bosses/labyrinth.ts'

/** What a range of ranks in a part of the labyrinth brings at a season's end. */
export interface ChaosLabyrinthRankRewardRow {
  id: number
  copy: number
  ranking: number[]
  reward: Pair[]
}

export const links: Links<ChaosLabyrinthRankRewardRow> = { reward: 'pairs' }

export const rows = byId(rankRewardRows([1, 2, 3, 10, 30, 100], 600, 168))
