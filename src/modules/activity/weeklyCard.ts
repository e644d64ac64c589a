import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'

export const WEEKLY_CARD = 9001

/** A player's week card. Without one only the first two are there. */
export interface WeeklyCardRecord {
  /** 1: it runs. */
  chargeState: number
  /** Today's reward was claimed. */
  dailyReceive: boolean
  /** In milliseconds. */
  beginTime?: number
  endTime?: number
}

declare module '#types' {
  interface Messages {
    13620: { ask: { activityId: number }; answer: WeeklyCardRecord }
    /** Claims the day's reward. */
    13621: { ask: { activityId: number }; answer: { rewardMap: ById<number> } }
    13622: { ask: { activityId: number }; answer: Order }
  }
}
