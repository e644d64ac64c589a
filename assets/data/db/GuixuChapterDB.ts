import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { storeyRows } from '../features/towers/guixu.ts'

/** A storey of the Guixu tower; its id is 1000 times its pagoda, and its layer. */
export interface GuixuChapterRow extends StageRow {
  pagodaId: number
  layer: number
  /** A `StoreyType`. */
  type: number
  /** The storey above it; 0 at the very top. */
  postpositionId: number
  /** Row of `GuixuRobotDB`. */
  RobotID: number
  BattlePower: number
  /** The first pair is shown apart. */
  clearanceReward: Pair[]
  /** What the storey yields in ten minutes, while it is the player's highest. */
  timeReward: Pair[]
  /** For ending a game day on it. */
  everydayReward: Pair[]
  /** Roles with their levels. */
  MonsterinFormation: number[][]
  /** Who stands on the mountain, and his size in percent. */
  actorID: string
  proportion: number
  powerVerity: number
  sceneSoundID: number[]
}

export const links: Links<GuixuChapterRow> = {
  pagodaId: 'GuixuPagodaDB', RobotID: 'GuixuRobotDB', monsterWaveID: 'MonsterWaveDB', clearanceReward: 'pairs', timeReward: 'pairs', everydayReward: 'pairs',
}

export const rows = byId(storeyRows)
