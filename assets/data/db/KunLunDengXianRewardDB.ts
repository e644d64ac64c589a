import type { Rows, StageRow } from '#model/db.ts'

/** A floor of the Kunlun ascension. */
export interface KunLunDengXianRewardRow extends StageRow {
  /** Rows of `KunlunRobotHeroDB`, where there are no waves. */
  RobotID: number[]
  BattlePower: number
}

export const rows: Rows<KunLunDengXianRewardRow> = {}
