import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ById } from '#model/LoginSnapshot.ts'

/** A place on any board; which of the values it has depends on the board. */
export interface RankEntry extends RankedPlayer {
  fightValue?: number
  fightingValue?: number
  value1?: number
  maxStorey?: number
  score?: number
  /** Made-up players of the competition. */
  rivalName?: string
  rivalPic?: string
}

export interface Ranking {
  /** From the first place on. */
  rankList: RankEntry[] | null
  /** 0 for none. */
  userRank: number
}

interface Ranks {
  start: number
  end: number
}

/** The state of a goal that the whole server pursues, as `rewardEnum` names it. */
export interface MilestoneState {
  rankingId: number
  state: number
}

/** One of the first who reached such a goal, and when, in milliseconds. */
export interface Achiever extends RankedPlayer {
  id: number
  uId: number
  lv: number
  updateTime: number
}

declare module '#types' {
  interface Messages {
    /** Combat power, the same for the own place alone, and stars of treasures. */
    12801: { ask: Ranks; answer: Ranking }
    12802: { ask: Ranks; answer: { userRank: number } }
    12803: { ask: Ranks; answer: Ranking }
    /** The Guixu tower. */
    10706: { ask: object; answer: Ranking }
    /** Supplies that were escorted this week. */
    14012: { ask: { minRank: number; maxRank: number }; answer: Ranking & { userValue1?: number } }
    /** A board's milestones with the first five of each, and the claim of one. */
    12805: {
      ask: { rankType: number }
      answer: { ranks: MilestoneState[] | null; rankingFiveInfos: ById<Achiever[]> | null }
    }
    12804: { ask: { rankingId: number }; answer: object }
  }
  interface Events {
    /** The player has joined a guild while a ranking is open. */
    REFRESHRANK: []
    /** A milestone was claimed. */
    UPDATERANKRED: []
    RANKREWARDHANDLE: []
    RANKTOPFIVE: [achievers: readonly Achiever[]]
  }
}
