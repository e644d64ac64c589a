import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { addDays } from '#model/scene/days.ts'
import type { TierRecord } from '#modules/mainui/firstrecharge.ts'
import { sameId } from '#utils/num.ts'

// What the page of the first recharge and the server agree on.

export type RechargeTier = Row<'FirstChargeDB'>

export const TierState = { NOT_REACHED: 0, CLAIMABLE: 1, DONE: 2, CLAIMABLE_TOMORROW: 3 } as const
export type TierState = (typeof TierState)[keyof typeof TierState]

/** The rewards of a tier, one for each game day; only the first tier has several. */
export function partsOfTier({ id, FirstReward, SecondReward, ThirdReward }: RechargeTier): Pair[][] {
  return id === 1 ? [FirstReward, SecondReward, ThirdReward] : [FirstReward]
}

function gameDayStart(time: number): number {
  const today = new Date(time).setHours(DBMgr.refreshHour, 0, 0, 0)
  return time < today ? addDays(today, -1) : today
}

/** 1 during the game day in which the payments reached the tier. */
function dayOfTier(completeTime: number, now: number): number {
  return Math.round((gameDayStart(now) - gameDayStart(completeTime)) / DAY_MS) + 1
}

export function stateOfTier(tier: RechargeTier, record: TierRecord | undefined, now: number): TierState {
  if (!record) return TierState.NOT_REACHED
  const parts = partsOfTier(tier).length
  if (record.awardPro >= parts) return TierState.DONE
  const due = Math.min(dayOfTier(record.completeTime, now), parts)
  return record.awardPro < due ? TierState.CLAIMABLE : TierState.CLAIMABLE_TOMORROW
}

/** How much of the bar is filled, with the same length for the way to each tier. */
export function lengthOfPayments(paid: number, tiers: readonly RechargeTier[], stepLength: number): number {
  const shares = tiers.map(({ Payment }, index) => {
    const before = tiers[index - 1]?.Payment ?? 0
    return Math.min(1, Math.max(0, (paid - before) / (Payment - before)))
  })
  return stepLength * shares.reduce((sum, share) => sum + share, 0)
}

/** The rows of `RechargeDiscountDB` by which a product can be cheaper, whether or not the player holds their coupons. */
export function discountsOf(recharge: number): Row<'RechargeDiscountDB'>[] {
  return Object.values(DBMgr.data.RechargeDiscountDB).filter(({ realId }) => sameId(realId, recharge))
}
