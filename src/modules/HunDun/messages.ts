import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

export interface AreaStageRecord {
  /** The numbers of the stars that were earned, from 1 to 3. */
  starList: number[]
  /** The stage can be cleared without a fight. */
  pass: boolean
}

export interface SecretAreaInfo {
  /** The player has never fought here. */
  first: boolean
  /** By stage; those never beaten have no record. */
  secretareaMap: ById<AreaStageRecord>
  /** Area -> type -> the group of bosses that guards its stages now. */
  sTypeMap: ById<ById<{ randomGId: number }>>
  /** Claimed rewards. */
  rewardIdList: number[]
  /** Free attempts that were used, and those that there are. */
  freeChallengeNum: number
  extFreeNum: number
  /** Area -> the affixes that were chosen. */
  groupBuffMap?: ById<number[]>
}

declare module '#types' {
  interface Messages {
    12301: { ask: object; answer: SecretAreaInfo }
    /** Claims a reward for beaten stages. */
    12304: {
      ask: { id: number }
      answer: { id: number; dropNumMap: ById<number>; itemNumMap: ById<number>; shareResult?: GainResult }
    }
    /** Chooses the affixes of a stage's area. */
    12305: { ask: { id: number; buffIdList: number[] }; answer: object }
    /** Clears a stage without a fight. */
    12306: {
      ask: { id: number }
      answer: { freeChallengeNum: number; rewardItemMap: ById<number>; shareResult?: GainResult }
    }
  }

  interface Events {
    /** The way back from a fight to the windows of the area. */
    HUNDUNFIGHTEND: []
    /** A stage's tab was tapped. */
    HUNDUNDIFFICULTYTABITEM: []
    /** A row's claim button was tapped. */
    HUNDUNITEMGET: [reward: Row<'SecretareaRewardDB'>]
    /** A reward was claimed. */
    UPDATEHUNDUNREWARD: []
    /** An affix was ticked, or no longer is. */
    HUNDUNCITIAOITEM: [change: 'add' | 'del']
    /** Which of the three affixes have changed. */
    UPDATEHUNDUNCITIAO: [slots: number[]]
    /** An entry of a list of types was tapped; the second kind tells its place. */
    HUNDUNTYPEITEM: []
    HUNDUNTABITEM: [index: number]
  }
}
