import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { FightData } from '#scene/modes/summary.ts'
import type { TrialRecord } from './messages.ts'

// The messages of the trial and of the gifts for stars.

/** `value1` is the damage. */
export type TrialRank = RankedPlayer & ShownTeam & { value1: number }

export interface TrialRanking {
  rankList: TrialRank[] | null
  /** The player's own rank and damage; no rank or 0 without any. */
  sortNum?: number
  harm: number
}

/** A fight of the player, with the row of its day. */
export type TrialFight = ShownTeam & { copyId: number; recordTime: number; damage: number; fightData: FightData }

export interface StarGiftRecord {
  aId: number
  /** The rows that were claimed. */
  rewardIdList: number[]
}

interface Gain {
  rewardMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    15201: { ask: object; answer: { activityTrialList?: TrialRecord[] | null } }
    15204: { ask: { pAId: number }; answer: TrialRanking }
    /** Claims all damage rewards that are due. */
    15205: { ask: { pAId: number }; answer: Gain & Pick<TrialRecord, 'maxReceivedMark'> }
    15206: { ask: { pAId: number }; answer: { recordList?: TrialFight[] | null } }
    14901: { ask: object; answer: { activityHeroUpStarList?: StarGiftRecord[] | null } }
    14902: { ask: { aId: number; pTId: number }; answer: Gain & { activityHeroUpStar: StarGiftRecord } }
  }
}
