import type { Links, Pair, Rows } from '#model/db.ts'

/** Rewards by rank in the ship escort. */
export interface EscortrankingRow {
  id: number
  ranking: number[]
  Reward: Pair[]
}

export const links: Links<EscortrankingRow> = { Reward: 'pairs' }

export const rows: Rows<EscortrankingRow> = {
  1: { id: 1, ranking: [1, 1], Reward: [[28, '500']] },
  2: { id: 2, ranking: [2, 10], Reward: [[28, '300']] },
  3: { id: 3, ranking: [11, 99999], Reward: [[28, '100']] },
}
