import type { OpenRow, Rows } from '#model/db.ts'

/** A difficulty of a part of the labyrinth. */
export interface ChaosLabyrinthCopyRewardRow extends OpenRow {
  id: number
  copy: number
}

export const rows: Rows<ChaosLabyrinthCopyRewardRow> = {}
