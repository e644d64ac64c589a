import type { Pair, Rows, StageRow } from '#model/db.ts'

/** A floor of the Guixu tower. */
export interface GuixuChapterRow extends StageRow {
  /** 1 monsters, 2 a made-up team. */
  type: number
  /** Row of `GuixuRobotDB`. */
  RobotID: number
  BattlePower: number
  clearanceReward: Pair[]
  sceneSoundID: number[]
  /** What the floor yields in a minute, once it is the player's highest. */
  timeReward?: Pair[]
}

export const rows: Rows<GuixuChapterRow> = {}
