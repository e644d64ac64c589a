import type { Links, Pair, Rows } from '#model/db.ts'

/** A stage of a daily dungeon. */
export interface CopyEverydayCheckpointsRow {
  id: number
  copyEverydayId: number
  name: string
  battlePower: number
  unlocking: number
  unlockType: number
  unlockPar: number
  firstClearanceReward: Pair[]
  clearanceReward: Pair[]
  MonsterinFormation: number[][]
  monsterWaveID: number[]
  time: number
  /** Kind and value of the goal. */
  wintype: number[]
  RefreshMonster: number[]
  /** Entries: 1 and occupations that are banned, 2 and skills. */
  scenebuff: number[][]
  rankstext: string
  sceneImage: string
  /** Tunes, of which one is drawn. */
  sceneSoundID: number[]
}

export const links: Links<CopyEverydayCheckpointsRow> = { firstClearanceReward: 'pairs', clearanceReward: 'pairs' }

export const rows: Rows<CopyEverydayCheckpointsRow> = {}
