import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { functionRows } from '../features/worldMap/functions.ts'

/** A feature won on the world map. */
export interface WorldfunctionRow extends StageRow {
  /** What condition 9 of `FunctionUnlockDB` asks for. */
  function: number
  /** The stronghold that has to be taken first. */
  unlock: number
  /** Who guards it. */
  name: string
  /** The stories before and after the fight: their pages, and pictures under "imgs/". */
  description1: string[]
  illustration1: string[]
  description2: string[]
  illustration2: string[]
  /** Roles with their levels, for the line-up window. */
  monsterinFormation: number[][]
  battlePower: number
  powerVerity: number
  sceneSoundID: number[]
  /** For the victory. */
  reward: Pair[]
  /** When it opens, this icon flies to the button below "Canvas", and the player is led there. */
  icon: string
  path: string
  getWayID: number
  /** Its marker on the map, and that one's effect. */
  coordinates: [x: number, y: number]
  resources: string
}

export const links: Links<WorldfunctionRow> = { unlock: 'strongholdDB', getWayID: 'ItemsGetWayDB', monsterWaveID: 'MonsterWaveDB', reward: 'pairs' }

export const rows = byId(functionRows)
