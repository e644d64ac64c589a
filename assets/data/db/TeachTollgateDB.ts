import type { Pair, Rows, StageRow } from '#model/db.ts'

/** A lesson. */
export interface TeachTollgateRow extends Omit<StageRow, 'monsterWaveID'> {
  group: number
  pointname: string
  monsterwaveid: number[]
  scenesoundid: number
  /** Kind and value of the goal. */
  wintype: number[]
  /** Rows of `RobotHeroDB`: heroes that the lesson places itself. */
  ranksforce: number[]
  firstreward: Pair[]
}

export const rows: Rows<TeachTollgateRow> = {}
