import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { stageRows } from '../features/activities/dungeons.ts'

/** A stage of a daily dungeon. */
export interface CopyEverydayCheckpointsRow {
  id: number
  copyEverydayId: number
  name: string
  battlePower: number
  /** The next stage; 0 on the last. */
  unlocking: number
  /** 1: it asks for the storey `unlockPar` of Guixu. */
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

export const rows = byId(stageRows)
