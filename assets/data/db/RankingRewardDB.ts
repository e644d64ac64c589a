import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { milestoneRows } from '../features/pvp/milestones.ts'

/** A milestone of a leaderboard. */
export interface RankingRewardRow {
  id: number
  /** Its board, a row of `RankingDB`. */
  rankType: number
  /** The value on the board that one player of the server has to reach. */
  target: number
  describe: string
  reward: Pair[]
}

export const links: Links<RankingRewardRow> = { rankType: 'RankingDB', reward: 'pairs' }

export const rows = byId(milestoneRows)
