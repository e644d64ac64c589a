import type { Rows } from '#model/db.ts'

/** A leaderboard; the keys follow the tabs of its window. */
export interface RankingRow {
  id: number
}

export const rows: Rows<RankingRow> = Object.fromEntries([1, 2, 3, 4, 5, 6].map(id => [id, { id }]))
