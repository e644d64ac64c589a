import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { arenaRankingRows } from '../features/pvp/arena.ts'

/** What the arena pays each evening, by rank. */
export interface ArenaRankingRow {
  id: number
  /** First and last rank; 99999 for all from the first on. */
  ranking: number[]
  dayReward: Pair[]
}

export const links: Links<ArenaRankingRow> = { dayReward: 'pairs' }

export const rows: Rows<ArenaRankingRow> = byId(arenaRankingRows)
