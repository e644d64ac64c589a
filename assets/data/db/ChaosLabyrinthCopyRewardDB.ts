import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A difficulty of a part of the labyrinth. */
export interface ChaosLabyrinthCopyRewardRow extends OpenRow {
  id: number
  copy: number
}

export const rows: Rows<ChaosLabyrinthCopyRewardRow> = {}
