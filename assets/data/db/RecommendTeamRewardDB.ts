import type { Links, Pair, Rows } from '#model/db.ts'

/** A reward for collecting the heroes and skills of the recommended line-ups. A page has exactly six. */
export interface RecommendTeamRewardRow {
  id: number
  page: number
  /** How many different heroes and skills it takes. */
  number: number
  reward: Pair[]
}

export const links: Links<RecommendTeamRewardRow> = { reward: 'pairs' }

export const rows: Rows<RecommendTeamRewardRow> = {
  1: { id: 1, page: 1, number: 4, reward: [[4, 100]] },
  2: { id: 2, page: 1, number: 8, reward: [[5, 2]] },
  3: { id: 3, page: 1, number: 12, reward: [[39, 60]] },
  4: { id: 4, page: 1, number: 17, reward: [[5, 5]] },
  5: { id: 5, page: 1, number: 22, reward: [[4, 800]] },
  6: { id: 6, page: 1, number: 28, reward: [[7024, 1]] },
}
