import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { DrawnArtifact, DrawnHero, DrawResult } from '#modules/summon/messages.ts'

// What the server keeps of a player in the new-hero event, and what its pages ask for.

/** His state in the event's summon. */
export interface CallGodRecord {
  /** The row of `CallDB` that he draws from now. */
  cardPoolId: number
  /** Draws until the featured hero is certain. */
  nextNeedNum: number
  /** Draws that count toward the next exchange. */
  getMinimumRewardNum: number
  /** Spare heroes of these qualities become essence. */
  blue: boolean
  purple: boolean
  /** Ten tickets light a badge. */
  callRed: boolean
}

export interface SignInRecord {
  /** The last day that was signed; absent or 0 for none. */
  maxSignId?: number
}

export interface TrialRecord {
  /** The best damage. */
  harm: number
  /** How many of the damage rewards were claimed, from the first on. */
  maxReceivedMark: number
}

export interface WeekCardRecord {
  /** Days of the event on which he has come. */
  maxDay: number
  /** The last row whose free, and whose paid reward he has claimed; 0 for none. */
  freeGetId: number
  payGetId: number
  /** He has bought the card. */
  recharge: boolean
}

export interface WelfareDay {
  getReward: boolean
  /** Yuan. */
  todayRechargeMoney: number
  getFreeRewardBox: boolean
}

export interface WelfareRecord {
  /** One for each day of the event. */
  rechargeInfoList: WelfareDay[]
  /** Days on which he has recharged. */
  consecutivelyDay: number
  /** Whether the reward for those days was claimed. */
  hasBigReward?: boolean
}

export interface DrawAnswer {
  activityCallGod: CallGodRecord
  shareResult: { addHeroRetList?: DrawnHero[]; addWeaponResultList?: DrawnArtifact[] }
}

interface Gain {
  rewardMap: ById<number>
  shareResult?: GainResult
}

/** The activity that a page belongs to. */
interface OfActivity {
  pAId: number
}

declare module '#types' {
  interface Messages {
    /** The state of the event's summon; empty while it doesn't run for the player. */
    15101: { ask: object; answer: { activityCallGodList?: CallGodRecord[] | null } }
    /** One draw, and ten. */
    15102: { ask: OfActivity; answer: DrawAnswer }
    15103: { ask: OfActivity; answer: DrawAnswer }
    /** Exchanges many draws for the pool's prize. */
    15104: { ask: OfActivity; answer: { activityCallGodList: CallGodRecord[] } }
    15105: {
      ask: OfActivity & { selfSetting: Pick<CallGodRecord, 'blue' | 'purple' | 'callRed'> }
      answer: { activityCallGodList: CallGodRecord[] }
    }
    15001: { ask: object; answer: { activitySignList?: SignInRecord[] | null } }
    /** Signs the next day that is open. */
    15002: { ask: { aId: number }; answer: Gain & { activitySign: SignInRecord } }
    15301: { ask: object; answer: { activityNewHeroWeekCardList?: WeekCardRecord[] | null } }
    /** Claims all that is due. */
    15302: { ask: OfActivity; answer: Gain & { activityNewHeroWeekCard: WeekCardRecord } }
    15303: { ask: OfActivity; answer: Order }
    15401: { ask: object; answer: { activityList?: WelfareRecord[] | null } }
    /** Claims the reward of a day, or that for several days. */
    15402: { ask: OfActivity & { pRechargeId: number }; answer: Gain & { consecutivelyRechargeResult: WelfareRecord } }
    /** Opens the free box of today. */
    15403: { ask: OfActivity; answer: Gain & { consecutivelyRechargeResult: WelfareRecord } }
  }
  interface Events {
    /** Opens the event's pages at that of an activity, by its id. */
    NEWHEROACTYSUB: [activity: number]
    /** Leads to another of them. */
    NEWHEROACTYSUBJUMP: [activity: number]
    NEWHEROACTYSUMMONRESULT: [results: DrawResult[]]
    /** The results of a draw were seen: the summon shows its new state. */
    UPDATENEWHEROACTYSUMMON: []
    NEWHEROACTYPOOLDETAILS: [pool: Row<'CallDB'>]
  }
}
