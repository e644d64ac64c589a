import type { Links, Pair, Rows, StageRow } from '#model/db.ts'
import type { Num } from '#types'
import { lessonRows } from '../lessons/rows.ts'

/** A lesson. */
export interface TeachTollgateRow extends Omit<StageRow, 'monsterWaveID'> {
  group: number
  pointname: string
  pointdesc: string
  /** Pairs of a `LessonLock` and its value, which all must hold, and what is said while they don't. */
  grouplock: Num[][]
  pointlockdesc: string
  monsterwaveid: number[]
  scenesoundid: number
  /** Kind and value of the goal. */
  wintype: number[]
  /** Rows of `RobotHeroDB`: heroes that the lesson places itself. */
  ranksforce: number[]
  firstreward: Pair[]
  /** Rows of `RobotHeroDB`: the heroes that it offers. */
  robotHeroid?: number[]
  /** 0: the team takes no treasure and no creature. */
  epicExploitId?: number
  /** What the formation editor says of the team, and shows of the enemies. */
  rankstext?: string
  monsterinformation?: number[][]
  BattlePower?: number
}

export const links: Links<TeachTollgateRow> = {
  group: 'TeachEntranceDB',
  monsterwaveid: 'MonsterWaveDB',
  robotHeroid: 'RobotHeroDB',
  firstreward: 'pairs',
}

export const rows: Rows<TeachTollgateRow> = lessonRows
