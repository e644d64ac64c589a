import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { competitionRankingRows } from '../features/pvp/competition.ts'

/** What a week of the competition pays, by rank. */
export interface ArenaMultiRankingRow {
  id: number
  /** First and last rank; 99999 for all from the first on. */
  ranking: number[]
  Reward: Pair[]
}

export const links: Links<ArenaMultiRankingRow> = { Reward: 'pairs' }

export const rows: Rows<ArenaMultiRankingRow> = byId(competitionRankingRows)
