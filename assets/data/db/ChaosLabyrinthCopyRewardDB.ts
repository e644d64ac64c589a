import type { Rows, StageRow } from '#model/db.ts'

/** A difficulty of a part of the labyrinth. */
export interface ChaosLabyrinthCopyRewardRow extends StageRow {
  copy: number
  harder: number
  BattlePower: number
  sceneSoundID: number
}

export const rows: Rows<ChaosLabyrinthCopyRewardRow> = {}
