import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

declare module '#types' {
  interface Messages {
    /** Opens the day's free box. */
    13203: {
      ask: { activityId: number }
      answer: { freeGiftActivityIdList: number[]; awardItemMap: ById<number>; shareResult?: GainResult }
    }
  }
  interface Events {
    /** A newcomer's gift was paid. */
    NEWSERVERBUYSUCESS: []
  }
}
