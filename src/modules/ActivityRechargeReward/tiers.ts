import { type Stage, stageOf } from '#common/claims.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** Template of the activities that reward what is topped up while they run. */
export const RECHARGE_REWARD_TEMPLATE = 26

export type RechargeTier = Row<'accumulatedRechargeTimeDB'>

export interface RechargeTime {
  /** Yuan topped up during the activity. */
  chargeNum: number
  /** `rechargeID`s of the claimed tiers. */
  receivedList: number[] | null
}

declare module '#types' {
  interface Messages {
    14655: { ask: object; answer: { rechargeTime: RechargeTime } }
    /** Claims a reached tier, by its `rechargeID`. */
    14656: {
      ask: { configId: number }
      answer: { rechargeTime: RechargeTime; rewardMap: ById<number>; shareResult?: GainResult }
    }
  }
  interface Events {
    /** A tier's button was tapped: "away" leads to the top-up, "get" claims the tier. */
    ACTIVITYRECHARGEREWARDBTNEVENT: [button: 'away' | 'get', rechargeID?: number]
  }
}

export function stageOfTier({ money, rechargeID }: RechargeTier, record: RechargeTime | undefined): Stage {
  return stageOf((record?.chargeNum ?? 0) >= money, record?.receivedList?.includes(rechargeID))
}
