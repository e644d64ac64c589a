import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ActivityWare } from '#managers/tip/events.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

interface Gains {
  /** What was gained. */
  itemNumMap: ById<number>
  shareResult?: GainResult
}

/** The wheel that the player is at. */
export interface WheelState {
  wheelId: number
  /** Tasks of `StoreGradesDB`, by their id. */
  taskStorageMap: ById<TaskRecord>
  /** The wheel's own reward was claimed. */
  receiveState: boolean
}

/** Milestones and tasks of `TaskDB`, by their id. */
export interface SubTaskState {
  taskStoreGradesMap: ById<TaskRecord>
}

export interface StoreRanking {
  rankList: (RankedPlayer & { userLv: number; points: number })[] | null
  /** 0 for none. */
  userRank: number
  points: number
}

declare module '#types' {
  interface Messages {
    14310: { ask: { activityId: number }; answer: WheelState }
    /** Claims a task of the wheel, or without one the wheel's own reward. */
    14311: { ask: { activityId: number; taskId?: number }; answer: Gains & Omit<WheelState, 'wheelId'> }
    14312: { ask: { activityId: number }; answer: SubTaskState }
    /** Claims a milestone, or without one all other tasks that are done. */
    14313: { ask: { activityId: number; taskId?: number }; answer: Gains & SubTaskState }
    14314: { ask: { activityId: number; minRank: number; maxRank: number }; answer: StoreRanking }
  }
  interface Events {
    /** A task of the wheel, and the tasks beside it, are to be claimed. */
    STOREACTIVITYTASKUPDATE: [taskId: number]
    STOREACTIVITYSUBTASKGET: []
    /** The redemption of a tier opens; something was redeemed there. */
    STOREACTIVITYREDEEMTIP: [tier: number]
    STOREACTIVITYREDEEMGET: []
    STOREACTIVITYSHOPBUY: [goods: ActivityWare]
    STOREACTIVITYRANKREWARD: [ranking: StoreRanking]
    STOREACTIVITYGIFTBUY: [pack: number]
  }
}
