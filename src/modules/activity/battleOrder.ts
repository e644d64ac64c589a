import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'

// The passes that count the fights of a mode, as their page and the server know them.

export type PassStep = Row<'BattleOrderTemplateDB'>

export interface BattleOrder {
  count?: number
  /** The last step of each track that was claimed, with all before it. */
  rewardId: number
  rechargeRewardId: number
  /** The paid track is bought. */
  recharge: boolean | number
}

declare module '#types' {
  interface Events {
    /** Opens the page of a pass. */
    ACTIVITYTEMPLATE: [activityId: number]
  }
  interface Messages {
    14035: { ask: { activityId: number }; answer: { battleOrder: BattleOrder } }
    /** Claims all that can be claimed. */
    14036: { ask: { activityId: number }; answer: { rewardMap?: ById<number> | null } }
    /** Orders the paid track. */
    14037: { ask: { activityId: number }; answer: Order }
  }
}

export const activityOfStep = (gradeId: number): number => Math.floor(gradeId / 1000)

export const stepsOf = (activityId: number): PassStep[] =>
  Object.values(DBMgr.data.BattleOrderTemplateDB).filter(({ gradeID }) => activityOfStep(gradeID) === activityId)

/** The count that a step asks for: the last of its one or two parameters. */
export const thresholdOf = (parameter: readonly number[]): number => parameter[1] ?? parameter[0] ?? 0
