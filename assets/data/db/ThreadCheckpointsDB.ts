import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { checkpointRows } from '../mainLine/rows.ts'

/** A checkpoint of the main line. */
export interface ThreadCheckpointsRow {
  id: number
  chapterId: number
  /** Map point, counted over all chapters. */
  plotPoint: number
  /** Map point within the chapter; set when the bundle is read. */
  plotIndex?: number
  name: string
  pointName: string
  desc: string
  /** The map point and the way to the next one; empty: it shares the point of the one before. */
  coordinate: Num[][]
  /** Where its box lies. */
  coordinates: Num[]
  monsterWaveID: number[]
  /** Monsters and levels as the line-up window shows them. */
  MonsterinFormation: number[][]
  /** Seconds. */
  time: number
  BattlePower: number
  /** Row of `BattlePowerSuppressDB`; 0 for the usual one. */
  BattlePowerSuppress: number
  sceneImage: string
  /** Tunes, of which one is drawn. */
  sceneSoundID: number[]
  /** Player level that it needs. */
  leaderLv: number
  /** Level that the three main heroes need. */
  heroTotalLv: number
  /** The checkpoint before it. A last row with 0 only marks the end, and can't be fought. */
  preposition: number
  firstReward: Pair[]
  /** Idle income a minute. */
  timeReward: Pair[]
  /** Idle income a day; a first id of 0 is none. */
  dayReward: Pair[]
  boxReward: Pair[]
}

export const links: Links<ThreadCheckpointsRow> = {
  chapterId: 'ThreadChapterDB', monsterWaveID: 'MonsterWaveDB', sceneSoundID: 'SoundDB',
  firstReward: 'pairs', timeReward: 'pairs', dayReward: 'pairs', boxReward: 'pairs',
}

export const rows: Rows<ThreadCheckpointsRow> = checkpointRows
