import type { Pair, Rows, StageRow } from '#model/db.ts'

/** A lesson. */
export interface TeachTollgateRow extends Omit<StageRow, 'monsterWaveID'> {
  group: number
  pointname: string
  monsterwaveid: number[]
  scenesoundid: number
  /** Kind and value of the goal. */
  wintype: number[]
  firstreward: Pair[]
}

export const rows: Rows<TeachTollgateRow> = {}
