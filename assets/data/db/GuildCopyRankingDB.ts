import type { Links, Pair, Rows } from '#model/db.ts'

/** Rewards by rank against the guild boss. */
export interface GuildCopyRankingRow {
  id: number
  /** First and last rank. */
  ranking: number[]
  reward: Pair[]
}

export const links: Links<GuildCopyRankingRow> = { reward: 'pairs' }

export const rows: Rows<GuildCopyRankingRow> = {
  1: { id: 1, ranking: [1, 1], reward: [[31, '500']] },
  2: { id: 2, ranking: [2, 5], reward: [[31, '300']] },
  3: { id: 3, ranking: [6, 20], reward: [[31, '200']] },
  4: { id: 4, ranking: [21, 99999], reward: [[31, '100']] },
}
