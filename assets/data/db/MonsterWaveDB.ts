import type { Links, Rows } from '#model/db.ts'
import { lessonWaveRows } from '../lessons/rows.ts'
import { waveRows } from '../mainLine/rows.ts'
import { type RowList, table } from '../table.ts'

/** A wave of monsters. */
export interface MonsterWaveRow {
  id: number
  /** Rows of `RoleDB`, with their levels and health bars at the same places. */
  monsterID: number[]
  monsterLevel: number[]
  monsterLifebar: number[]
  /** 1 plain, 2 not counted, 3 boss wave. */
  type: number
  /** 1: it drops in from above. */
  debut: number
  /** 1 and milliseconds: the next wave comes after that time. */
  appearType: number[]
  /** 1 and an offset: the camera turns to the boss. */
  camera: number[]
  /** Ten-thousandths. */
  appearChance: number
  skillid1?: number
  specialtype?: number[]
  droptime?: number
}

export const links: Links<MonsterWaveRow> = { monsterID: 'RoleDB' }

const own: Rows<MonsterWaveRow> = {
  // The prologue, which one hero of level 30 fights alone and has to win
  9001: {
    id: 9001, monsterID: [2002, 2004, 2005], monsterLevel: [6, 6, 6], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  9002: {
    id: 9002, monsterID: [2009, 2003, 2001], monsterLevel: [6, 6, 6], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  9003: { id: 9003, monsterID: [3003], monsterLevel: [6], monsterLifebar: [3], type: 3, debut: 0, appearType: [0], camera: [0], appearChance: 10000 },
}

const ofFeatures = import.meta.glob<RowList<MonsterWaveRow>>('../features/*/MonsterWaveDB.ts', { eager: true, import: 'rows' })

export const rows = table<MonsterWaveRow>('MonsterWaveDB', waveRows, lessonWaveRows, own, ...Object.values(ofFeatures))
