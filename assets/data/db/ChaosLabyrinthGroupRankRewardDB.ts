import type { OpenRow, Rows } from '#model/db.ts'

/** Group rewards by rank in the labyrinth. */
export interface ChaosLabyrinthGroupRankRewardRow extends OpenRow {
  id: number
  copy: number
}

export const rows: Rows<ChaosLabyrinthGroupRankRewardRow> = {}
