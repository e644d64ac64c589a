import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { ArenaResult } from '#model/scene/modes.ts'
import type { PlayerTeam } from '#model/scene/RivalTeam.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** Somebody on the arena's ladder. What he is called comes from his row if he is made up, and his id negative. */
export interface ArenaRival {
  rivalId: number
  uId: number
  rank: number
  /** His place in the list, by which he is challenged. */
  location: number
  tianDaoId: number
  rivalName?: string
  rivalPic?: string
  rivalLv?: number
  userHeadsFrame?: number
  userHeadsFrameExt?: string
  fightingValue?: number
}

export interface ArenaInfo {
  currRank: number
  /** 0 before the first victory. */
  maxHighRank: number
  atkFightValue: number
  defFightValue: number
  /** By place in the list, from 1 to 5. */
  rivalMap: ById<ArenaRival>
  /** Free challenges that were used today, and those that come on top of the daily number. */
  freeChallengeNum: number
  extFreeNum: number
  seasonWinNum: number
}

export interface ArenaReport extends Omit<ArenaRival, 'rank' | 'location' | 'tianDaoId' | 'fightingValue'> {
  isWin: boolean
  /** In seconds. */
  addTime: number
  rivalTianDaoId: number
  fightValue: number
  /** How the player's rank has changed: below 0 when he rose. */
  cRank: number
}

interface SweepReply extends ArenaResult {
  shareResult?: GainResult
  rivalMap: ById<ArenaRival>
  freeChallengeNum: number
}

/** An entry of the ladder's ranking; made-up opponents have only their id. */
export type ArenaRank = RankedPlayer & { uId: number; rank: number; fightingValue?: number }

declare module '#types' {
  interface Messages {
    /** Draws other rivals each time. */
    10901: { ask: object; answer: ArenaInfo }
    10904: {
      ask: { minRank: number; maxRank: number }
      answer: { rankList: ArenaRank[] | null; userRank: number }
    }
    /** Begins a challenge. The team comes with a real player only. */
    10906: { ask: { location: number }; answer: Partial<PlayerTeam> & { itemNumMap: ById<number> | null } }
    10910: { ask: object; answer: { warRecordMap: ById<ArenaReport> | null } }
    /** Beats a rival without a fight. */
    10911: { ask: { location: number }; answer: SweepReply }
  }
}
