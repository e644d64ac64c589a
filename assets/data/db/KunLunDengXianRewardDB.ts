import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { tollgateRows } from '../features/towers/kunlun.ts'

/** A tollgate of the Kunlun ascension: 100 times its stage, and its place from 1 to 20. Row 100 is the foot of the path. */
export interface KunLunDengXianRewardRow extends StageRow {
  /** Stage. */
  copy: number
  /** The next tollgate; 0 at the summit. */
  postpositionId: number
  /** Rows of `KunlunRobotHeroDB`, where there are no waves. Those with waves are guarded by a boss. */
  RobotID: number[]
  BattlePower: number
  normalReward: Pair[]
  /** For the first time that it is passed; claimed apart, one after the other. */
  firstReward: Pair[]
  /** Its share of what a reset of its stage gives. */
  resetReward: Pair[]
  /** Set where the first reward is advertised. */
  bigReward: number
  /** Who stands on the path, his size in ten-thousandths and his name. */
  actorID: string
  proportion: number
  guardName: string
  /** How the names of the advertised reward's two pictures begin. */
  artisticCharacters: string
}

export const links: Links<KunLunDengXianRewardRow> = {
  postpositionId: 'KunLunDengXianRewardDB', RobotID: 'KunlunRobotHeroDB', monsterWaveID: 'MonsterWaveDB', normalReward: 'pairs', firstReward: 'pairs', resetReward: 'pairs',
}

export const rows = byId(tollgateRows)
