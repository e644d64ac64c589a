import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { CopyRecord } from './rules.ts'

export interface LabyrinthRecord {
  copyMap: ById<CopyRecord>
  /** Stage -> which of its three stars were earned. */
  clMap: ById<number[]>
  /** Copy -> place in its group's ranking. */
  copyToRankMap: ById<number>
  /** Runs left that drop double. */
  dualNum: number
  /** In seconds. */
  seasonEndTime: number
}

/** With the difficulty as `value1` and the seconds as `value2`. */
export type LabyrinthRank = RankedPlayer & ShownTeam & { rank: number; value1: number; value2: number }

export interface LabyrinthRanking {
  ask: { copyId: number; minRank: number; maxRank: number }
  answer: { rankList: LabyrinthRank[] | null; userRank: number; harder: number; useTime: number }
}

interface Loot {
  rewardItemMap: ById<number> | null
  shareResult?: GainResult
  userLv: number
  userExp: number
}

declare module '#types' {
  interface Messages {
    12307: { ask: object; answer: LabyrinthRecord }
    /** Claims the next star box of a part. */
    12308: { ask: { copyId: number }; answer: { rewardItemMap: ById<number> } }
    /** Sweeps a stage so many times. */
    12312: { ask: { id: number; num: number }; answer: Loot & { dualItemMap: ById<number> | null } }
    /** The ranking of the whole server, and that of the player's group. */
    12313: LabyrinthRanking
    12314: LabyrinthRanking
    /** Clears a new stage without a fight. */
    12315: { ask: { id: number }; answer: Loot & { firstItemMap: ById<number> | null } }
  }
}
