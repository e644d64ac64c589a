import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { FightData } from '#scene/modes/summary.ts'
import type { Num } from '#types'

/** How the player stands against the beast of this term. */
export interface RealmInfo {
  currCopyId: number
  hard: number
  /** The best damage at this difficulty; 0 before the first fight at it. */
  maxDamage: number
  /** The damage that ranks him. */
  rankMaxDamage: number
  /** 0 for a player who isn't ranked. */
  rank: number
  /** How many players are ranked, and how many there are. */
  rankNum: number
  totalRoleNum: number
  /** The next rank that is worth fighting for; 0 for none. */
  targetRank: number
  /** Attempts that are used up. */
  fightNum: number
  fightNumToday: number
  /** The last daily reward that is claimed; 0 for none. */
  achieve: number
}

/** With the difficulty as `value1` and the damage as `value2`. */
export type RealmRank = RankedPlayer & {
  name: string
  rank: number
  value1: number
  value2: number
  teamInfoList: ShownTeam[]
}

export interface RealmRanking {
  rankList?: RealmRank[] | null
  /** 0 for a player who isn't ranked. */
  userRank: number
  /** Of his ranked result. */
  hard: number
  maxRankDamage: number
}

export type FoughtTeam = ShownTeam & { fightData: FightData }

/** A fight, as its first team's record tells of it; `recordTime` is in seconds. */
export type RealmFight = [first: FoughtTeam & FoughtBoss, second: FoughtTeam]

interface FoughtBoss {
  copyId: number
  hard: number
  damage: number
  recordTime: number
}

declare module '#types' {
  interface Messages {
    14301: { ask: object; answer: RealmInfo }
    /** Claims the daily rewards that are due. */
    14303: { ask: object; answer: { achieve: number; rewardMap: ById<number> | null } }
    14304: { ask: { copyId: Num; minRank?: number; maxRank?: number }; answer: RealmRanking }
    14305: { ask: object; answer: { recordList: ById<RealmFight> | null } }
    /** The player leaves the realm's screen: brings the main screen's rank up to date. */
    14306: { ask: object; answer: object }
  }
}
