import { Track } from '#common/pass/track.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'

// The battle pass as client and server know it.

export const WAR_ORDER_TEMPLATE = 6
/** The item that counts a player's experience in the running pass. */
export const PASS_EXPERIENCE = 57_101

export type PassLevel = Row<'ActivityWarOrderDB'>

/** `rewardType` of a row. */
export const PassRow = { LEVEL: 1, BOX: 2 } as const

/** A player's pass. */
export interface WarOrder {
  lv: number
  /** Experience inside the level, and what the level takes; 0 on the last one. */
  exp: number
  upNum: number
  /** All experience, but for what has become boxes. */
  totalExp: number
  /** 1: the paid track is open. */
  chargeState: number
  /** Rows whose free and whose paid reward was claimed. */
  commonMap: ById<number>
  vipMap: ById<number>
}

interface Gain {
  rewardMap: ById<number>
}

declare module '#types' {
  interface Messages {
    13600: { ask: { activityId: number }; answer: WarOrder }
    /** Claims one reward: a `Track` of a row. */
    13601: { ask: { activityId: number; type: number; id: number }; answer: Gain }
    /** Orders the paid track. */
    13603: { ask: { activityId: number }; answer: Order }
    /** Claims all rewards that are due. */
    13604: { ask: { activityId: number }; answer: Gain }
    /** Opens the boxes beyond the last level. */
    13605: { ask: { activityId: number }; answer: Gain }
    /** Whether another pass has taken this one's place. */
    13606: { ask: { activityId: number }; answer: { refresh: boolean } }
  }
}

/** The rows of an activity: its levels from 0 on, then the box. */
export function levelsOf(activityId: number | undefined): PassLevel[] {
  const type = DBMgr.data.activityDB[activityId ?? 0]?.activityType
  return Object.values(DBMgr.data.ActivityWarOrderDB).filter(({ activity }) => activity === type)
}

/** The experience of the whole way to the last level. */
export function experienceOfAll(levels: readonly PassLevel[]): number {
  return levels.reduce((sum, { rewardType, active }) => (rewardType === PassRow.LEVEL ? sum + active : sum), 0)
}

export function isRewardDue(pass: Partial<WarOrder>, { id, warOrderLv }: PassLevel, track: number): boolean {
  const { lv = -1, commonMap, vipMap, chargeState } = pass
  if (!commonMap || !vipMap || lv < warOrderLv) return false
  return track === Track.FREE ? !commonMap[id] : !vipMap[id] && chargeState === 1
}
