import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { PassRecord } from '#modules/guixu/messages.ts'

/** The maps go by tower. */
export interface RaceTowerSummary {
  /** Floors cleared today. */
  racePagodaNumMap: ById<number>
  maxStoreyMap: ById<number>
  /** The boss rewards that were claimed. */
  awardIdList: number[]
  userRankMap?: ById<number>
}

export type Climber = RankedPlayer & { maxStorey: number }

declare module '#types' {
  interface Messages {
    14201: { ask: object; answer: RaceTowerSummary }
    /** A tower's ranking. */
    14203: { ask: { pagodaId: number }; answer: { rankList: Climber[] | null; userRank: number } }
    /** Who has cleared this floor. */
    14205: { ask: { id: number }; answer: { recordFightValueList: PassRecord[] | null } }
    /** Claims the boss rewards that are due. */
    14206: { ask: { pagodaId: number }; answer: { rewardMap: ById<number>; shareResult?: GainResult } }
  }
  interface Events {
    /** The side windows open, for a tower and for a floor. */
    RACETOWERREWARD: [pagodaId: number]
    RACETOWERPASSRECORD: [floorId: number]
    /** Another tab of the ranking was chosen. */
    RACETOWERTABCLICK: []
    /** A boss reward of this tower is to be claimed. */
    RACETOWERREWARDGET: [pagodaId: number]
  }
}
