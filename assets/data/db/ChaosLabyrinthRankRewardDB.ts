import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank in the labyrinth. */
export interface ChaosLabyrinthRankRewardRow extends OpenRow {
  id: number
  copy: number
}

export const rows: Rows<ChaosLabyrinthRankRewardRow> = {}
