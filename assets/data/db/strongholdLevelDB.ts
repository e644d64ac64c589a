import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { levelRows } from '../features/worldMap/strongholds.ts'

/** A level of a stronghold. */
export interface StrongholdLevelRow extends StageRow {
  strongholdId: number
  /** Its tier: each has to be broken before the next. */
  priority: number
  /** 1 post, 2 elite, 3 boss. */
  type: number
  name: string
  /** Its health, which all players wear down together. */
  blood: number
  /** Ten-thousandths of the damage that count against the stronghold. */
  bloodCoefficient: number
  /** In its box, and for each fight. */
  clearanceReward: Pair[]
  challengeReward: Pair[]
  /** Roles with their levels, for the line-up window. */
  monsterinFormation: number[][]
  battlePower: number
  sceneSoundID: number
  powerVerity: number
}

export const links: Links<StrongholdLevelRow> = {
  strongholdId: 'strongholdDB', monsterWaveID: 'MonsterWaveDB', clearanceReward: 'pairs', challengeReward: 'pairs',
}

export const rows = byId(levelRows)
