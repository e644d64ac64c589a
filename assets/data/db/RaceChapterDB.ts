import type { Pair, Rows, StageRow } from '#model/db.ts'

/** A floor of a race tower. */
export interface RaceChapterRow extends Omit<StageRow, 'monsterWaveID'> {
  pagodaId: number
  /** The floor before it. */
  frontId: number
  /** A race, and how many heroes of it the team needs. */
  condition: number[][]
  /** 1 monsters, 2 a made-up team. */
  type: number
  /** A wave, or a row of `GuixuRobotDB`. */
  RobotID: number
  BattlePower: number
  clearanceReward: Pair[]
  sceneSoundID: number
}

export const rows: Rows<RaceChapterRow> = {}
