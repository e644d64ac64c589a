import type { ReplyData } from '#koru/net/protocol.ts'
import type { ById, HeroResult, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { SummonRefreshType } from './SummonRefreshType.ts'

export interface WishSlot {
  id: number
  /** The card of the wished hero; 0 or less for none. */
  wishItem: number
  /** Greater than 0 once the wish has come true. */
  reachTime: number
}

/** What every pull changes. */
export interface SummonCounters {
  freeRecallNum: number
  callTotalNum: number
  callIntegral: number
  /** Pulls toward the next chosen hero. */
  callSelectionNum: number
  // No window shows these.
  callNum?: number
  callBoxId?: number
  callBoxPro?: number
  callboxNum?: number
}

export interface SummonData extends SummonCounters {
  /** By slot; one that is still locked has no entry. */
  callWishMap: ById<WishSlot>
}

/** A pulled hero. With `additemNumMap` the player had him already, and got those items instead. */
export interface DrawnHero extends HeroResult {
  roleId: number
  heroSoulList?: LoginAdditionInfo['heroSoulMap'][string][string][]
}

/** A drawn artifact, among the heroes of a draw. */
export interface DrawnArtifact {
  addWeapon: true
  /** Its item, and how many of it. */
  additemNumMap: ById<number>
  /** Its place in the list of all results. */
  showIdx: number
}

export type DrawResult = DrawnHero | DrawnArtifact

export interface PullAnswer extends SummonCounters {
  guaranteeProMap: ById<number>
  itemNumMap: ById<number>
  /** Greater than 0: a good moment to ask for a review. */
  feedbackTip?: number
  shareResult: { addHeroRetList?: DrawnHero[] }
}

export type PullReply = PullAnswer & ReplyData

/** The free pull and the points recall list their heroes in `addHeroRetList`, paid pulls in `recallList`. */
export interface ClassicAnswer {
  addHeroRetList?: DrawnHero[]
  recallList?: DrawnHero[]
  callIntegral?: number
  itemNumMap?: ById<number>
}

export type SummonSettings = Record<'blue' | 'purple' | 'callRed', boolean>

export interface Supplement {
  /** The tickets that the player has, and the gold that the missing ones cost. */
  num1: number
  num2: number
  cb?: () => void
}

declare module '#types' {
  interface Messages {
    /** Saves the settings, or pulls in the classic window. */
    10601: { ask: { selfSetting: SummonSettings } | { id: number; isTen: boolean }; answer: ClassicAnswer }
    /** A hero for summon points. */
    10602: { ask: object; answer: ClassicAnswer }
    /** Scrolls for gold. */
    10603: { ask: { itemId: number; num: number }; answer: { itemNumMap: ById<number> } }
    /** One pull, and ten. */
    10604: { ask: object; answer: PullAnswer }
    10605: { ask: object; answer: PullAnswer }
    10606: { ask: object; answer: SummonData }
    /** New wishes by slot; 0 clears one. */
    10609: { ask: { changeMap: ById<number> }; answer: object }
    /** Claims the chosen hero. Here `itemNumMap` is the reward. */
    10610: { ask: { heroId: number }; answer: { itemNumMap: ById<number>; shareResult?: GainResult } }
  }
  interface Events {
    /** Opens the exchange window; under its other name, SUMMOMREFRESH, it tells of a pull or a claim. */
    SUMMOMHEROCHOISE:
      | [record: SummonData]
      | [kind: typeof SummonRefreshType.CALL, reply: PullReply]
      | [kind: typeof SummonRefreshType.GETHERO, callSelectionNum: number]
    'SUMMOMHEROCHOISEREFRESH ': [hero: number]
    SUMMONRESULT: [heroes: DrawnHero[]]
    SUMMONBOXREWARDTIP: []
    /** The popup of a new hero or artifact has closed: the next card of a summon turns. */
    SUMMONRESULTCONTINUES: []
    /** The summon's state is here anew, for the windows that its screen has opened. */
    SUMMONLOADED: [record: SummonData]
    SUMMONWISH: [record: SummonData]
    SUMMONWISHSETING: [card: number, cell: object]
    SUMMONUPDATEWISH: [reply: ReplyData]
    SUMMONSUPPLEMENT: [offer: Supplement]
  }
}
