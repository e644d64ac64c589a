import type { ById, GubaoRecord, GubaoSuiteRecord } from '#model/LoginSnapshot.ts'
import type { GainResult, RewardRow } from '#model/scene/rewards.ts'

export const CultivationTab = { INFUSION: 1, REFINING: 2 } as const
export type CultivationTab = (typeof CultivationTab)[keyof typeof CultivationTab]

export const SupremeTab = { PREVIEW: 0, ...CultivationTab } as const
export type SupremeTab = (typeof SupremeTab)[keyof typeof SupremeTab]

/** Counts by fragment item. */
export type ChosenFragments = ById<number>

/** The draws of one game day. */
export interface GubaoCallInfo {
  /** Free single draws beyond the usual ones. */
  extCallFreeNum: number
  /** Free draws that were used. */
  freeRecallNum: number
  callNum: number
  /** Draws since the last epic or legendary treasure. */
  guaranteePro: number
}

export interface DrawResult extends Omit<GubaoCallInfo, 'extCallFreeNum'> {
  itemNumMap: ById<number>
  /** One item with its count for each draw. */
  recallDropList: ById<number>[]
  shareResult: GainResult
}

interface Raised {
  itemNumMap: ById<number>
  gubao: GubaoRecord
}

declare module '#types' {
  interface Messages {
    /** Activates a treasure from its fragments. */
    11602: { ask: { id: number }; answer: { itemNumMap: ById<number>; addGubao: GubaoRecord } }
    /** Raises its level. */
    11603: { ask: { id: number }; answer: Raised }
    /** Raises its star, with its own fragments and the chosen ones. */
    11604: { ask: { id: number; qualityConsume: ChosenFragments }; answer: Raised }
    /** Makes skyfire of this quality out of the grade below. */
    11605: { ask: { quality: number; num: number }; answer: object }
    11606: { ask: { suiteId: number }; answer: { gubaoSuite: GubaoSuiteRecord } }
    12901: { ask: object; answer: GubaoCallInfo }
    /** One draw, and ten. */
    12902: { ask: object; answer: DrawResult }
    12903: { ask: object; answer: DrawResult }
  }
  interface Events {
    /** A treasure was activated, has gained a level, has gained a star. */
    GUBAOACTIVITYFINISH: []
    GUBAOZHULINGFINISH: []
    GUBAOUPGRADEFINISH: []
    ACTIVEGUBAOSUITE: []
    GUBAOCULTIVATE: [treasure: { id: number; page: CultivationTab }]
    ZHIBAOCULTIVATE: [treasure: { id: number; tag: SupremeTab }]
    GUBAOZHULING: [treasure: GubaoRecord]
    GUBAOLIANHUA: [treasure: GubaoRecord]
    GUBAOCALLTIP: [results: RewardRow[]]
    GUBAODEBRISCHOOSE: [treasure: GubaoRecord]
    GUBAODEBRISCHOOSEFINISH: [chosen: ChosenFragments]
  }
}
