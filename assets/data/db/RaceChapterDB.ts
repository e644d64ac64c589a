import type { Rows, StageRow } from '#model/db.ts'

/** A floor of a race tower. */
export interface RaceChapterRow extends Omit<StageRow, 'monsterWaveID'> {
  pagodaId: number
  /** 1 monsters, 2 a made-up team. */
  type: number
  /** A wave, or a row of `GuixuRobotDB`. */
  RobotID: number
  BattlePower: number
  sceneSoundID: number
}

export const rows: Rows<RaceChapterRow> = {}
