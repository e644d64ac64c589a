import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { stageRows } from '../features/bosses/labyrinth.ts'

/** A difficulty of a part of the labyrinth. */
export interface ChaosLabyrinthCopyRewardRow extends StageRow {
  copy: number
  harder: number
  /** The stage that has to be cleared first; 0 for none. */
  frontId: number
  firstReward: Pair[]
  /** What may fall, as the screen shows it. */
  rewardPreview: Pair[]
  /** What each run brings: a draw of `dropDB`, and these items. */
  drop: number
  reward: Pair[]
  /** The conditions of the three stars, joined by "|"; the survivors that the second takes, the seconds of the third. */
  starDec: string
  starHeroes: number
  starSeconds: number
  /** The enemies with their levels, the boss first. */
  bossInfo: number[][]
  /** A frame of "ui/ChaosLabyrinth". */
  bossHard: string
  BattlePower: number
  powerVerity: number
  sceneSoundID: number
}

export const links: Links<ChaosLabyrinthCopyRewardRow> = {
  firstReward: 'pairs', rewardPreview: 'pairs', reward: 'pairs', drop: 'dropDB', monsterWaveID: 'MonsterWaveDB',
}

export const rows = byId(stageRows)
