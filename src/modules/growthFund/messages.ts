import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { FundStageRecord } from './rules.ts'

interface State {
  ask: { activityId: number }
  answer: { activityFundMap: ById<FundStageRecord> }
}

/** Claims all that is due in a stage. */
interface Claim {
  ask: { activityId: number; stageId: number }
  answer: { rewardMap: ById<number>; shareResult?: GainResult }
}

interface Purchase {
  ask: { activityId: number; stageId: number }
  answer: Order
}

declare module '#types' {
  interface Messages {
    /** The fund that pays by the player's level. */
    13615: State
    13616: Claim
    13617: Purchase
    /** The one that pays by the storeys of the Guixu tower. */
    14086: State
    14087: Claim
    14088: Purchase
  }
  interface Events {
    /** Something was claimed or bought. */
    UPDATEGRADEFUNDREWARD: []
    UPDATEGUIXUFUNDREWARD: []
    /** A stage was chosen. */
    GRADEFUNDACTYTABITEMTAP: [stage: number]
    GUIXUFUNDACTYTABITEMTAP: [stage: number]
    /** Shows what buying a stage brings. */
    GRADEFUNDVIPBUY: [stage: number]
    GUIXUFUNDVIPBUY: [stage: number]
  }
}
