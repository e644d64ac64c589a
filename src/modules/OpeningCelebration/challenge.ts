import type { Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import type { GainResult } from '#model/scene/rewards.ts'

export type ChallengeDay = Row<'SevenDaysChallengeTaskDB'>
export type ChallengeGift = Row<'SevenDaysGiftDB'>

export const CHALLENGE_ACTIVITY = 14_001

export interface ChallengeInfo {
  taskSevenChallengeMap: ById<TaskRecord>
  /** Gifts that were bought, for items and for money. */
  goldGiftList: number[]
  rechargeGiftList: number[]
}

declare module '#types' {
  interface Messages {
    13692: { ask: { configId: number }; answer: ChallengeInfo }
    /** Claims a task. */
    13693: { ask: { taskId: number }; answer: object }
    /** Buys the first gift; `itemNumMap` is what it has brought. */
    13694: { ask: { giftId: number }; answer: { itemNumMap: ById<number>; shareResult?: GainResult } }
    /** Orders the second one. */
    13695: { ask: { giftId: number }; answer: Order }
  }
  interface Events {
    /** Asks whether to buy a gift; `cb` hears of the purchase. */
    CELEBRATIONBUYGIFTTIP: [offer: { giftId: number; cb(giftId: number): void }]
  }
}
