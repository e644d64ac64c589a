import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

export interface KunlunProgress {
  /** The last tollgate passed; 100 at the foot of the path. */
  tollgateId: number
  /** The stage of that tollgate; 0 at the foot. */
  stageId: number
  /** The last tollgate whose first reward was claimed. */
  receivedReward?: number
}

/** How a hero stands in the run: without health he has fallen. */
export interface KunlunHero {
  extraHp: number
  totalHp: number
  fightValue: number
}

/** Another player, who is met further up. */
interface Traveller {
  /** A hero. */
  userModel: number
  userName: string
}

interface Run {
  kunlunInfo: KunlunProgress
  kunLunHeroMap: ById<KunlunHero>
  /** Not 0 while a run is under way. */
  fightState: number
  /** Resets left. */
  refreshNum: number
}

export interface KunlunState extends Run, Traveller {
  maxPoint: number
  yesterdayMaxPoint: number
}

type Rewards = ById<number>

export interface KunlunPass {
  /** 1 when every tollgate is passed, and while the box for that can be claimed. */
  pass: number
  hasReward: number
}

export interface KunlunRank extends RankedPlayer {
  rank: number
  tollgateId: number
  fightInfo: ShownTeam
}

declare module '#types' {
  interface Messages {
    14105: { ask: object; answer: KunlunState }
    /** Heals the heroes, and leads back to where the stage began. */
    14108: { ask: object; answer: Run & { rewardMap: Rewards | null; shareResult?: GainResult } }
    14109: { ask: { stageId: number }; answer: Traveller & { kunlunInfo: KunlunProgress } }
    /** Claims the next first reward. */
    14110: {
      ask: object
      answer: { kunlunInfo: KunlunProgress; rewardMap: Rewards | null; shareResult?: GainResult }
    }
    14111: {
      ask: { minRank: number; maxRank: number }
      answer: { rankList: KunlunRank[] | null; userRank: number; tollgateId: number; fightInfo: ShownTeam | null }
    }
    /** A strong hero passes without a fight: one tollgate if it is named, else all that he can before the next boss. */
    14112: {
      ask: { heroId: number; tollgateId?: number }
      answer: Traveller & { kunlunInfo: KunlunProgress; rewardMap: Rewards | null; fightState: number }
    }
    14113: { ask: object; answer: KunlunPass }
    14114: { ask: object; answer: KunlunPass & { rewardMap: Rewards | null; shareResult?: GainResult } }
  }
}
