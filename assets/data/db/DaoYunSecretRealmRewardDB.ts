import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { realmRows } from '../features/bosses/realm.ts'

/** A difficulty of a beast of the secret realm. The row of the one before has the id before. */
export interface DaoYunSecretRealmRewardRow extends StageRow {
  /** The beast, from 1 on. */
  copyId: number
  /** 7 is endless. */
  hard: number
  copyName: string
  /** Shares of its health in ten-thousandths, rising; reaching one brings the reward at the same place. */
  targetDamagePer: number[]
  hardReward: Pair[]
  /** Frames of the atlas "ui/Daoyun". */
  hardPicture: string
  copyNamePicture: string
  mainSceneImage: string
  /** The beast under "role/" and its effect under "effect/". */
  bosspicture: string[]
  /** How large the beast's figure is drawn on the screen, in ten-thousandths. */
  figureScale: number
  BattlePower: number
  BattlePowerSuppress: number
  sceneSoundID: number
}

export const links: Links<DaoYunSecretRealmRewardRow> = { monsterWaveID: 'MonsterWaveDB', hardReward: 'pairs' }

export const rows = byId(realmRows)
