import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'

// What the shelves of gift packs and the server agree on.

export type Pack = Row<'packageDB'>

/** The `priceType` of a gift pack. */
export const PackPrice = { ITEMS: 1, MONEY: 2, FREE: 3 } as const
/** The `type` of a gift pack: where it is sold. */
export const PackType = { GIFT_PAGE: 1, TREASURE_HUNT: 2, MUST_BUY: 6, MUST_BUY_BUNDLE: 7, NEW_HERO: 8 } as const
/** The `quotaType` of a gift pack. For the pack of an activity `TOTAL` counts within each run. */
export const PackQuota = { NONE: 0, DAILY: 1, WEEKLY: 2, MONTHLY: 3, TOTAL: 4 } as const

const SHOWN_AFTER_OTHER_PACK = 1

/** How often a pack was bought in its current period. */
export interface PackPurchase {
  id: number
  buyNum: number
}

export function isSoldOut({ quotaType, number }: Pack, bought: number): boolean {
  return quotaType !== PackQuota.NONE && bought >= number
}

/** Some packs are offered only to those who have paid enough, or who have bought another pack before. */
export function isPackOffered(pack: Pack, payTotalNum: number, purchases: ById<PackPurchase>): boolean {
  if (pack.rechargeLimit > payTotalNum) return false
  return pack.typeDisplay.every((kind, index) => {
    const [other = 0, count = 0] = pack.parameterDisplay[index] ?? []
    return kind !== SHOWN_AFTER_OTHER_PACK || (purchases[other]?.buyNum ?? 0) >= count
  })
}

interface MustBuys {
  packs: readonly Pack[]
  /** It stands for all of them. */
  bundle: Pack | undefined
}

export const isBundleBought = ({ bundle }: MustBuys, bought: (pack: Pack) => number): boolean =>
  bundle !== undefined && bought(bundle) > 0

/** The bundle is there until it is bought, or until a pack that costs something has sold out. */
export function isBundleOffered(day: MustBuys, bought: (pack: Pack) => number): boolean {
  const isUntouched = day.packs.every(pack => pack.priceType === PackPrice.FREE || !isSoldOut(pack, bought(pack)))
  return day.bundle !== undefined && isUntouched && !isBundleBought(day, bought)
}
