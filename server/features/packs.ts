/*
 * Sells gift packs that are free, cost items or cost real money, with limits per day, week, month
 * or for good. Each purchase count is saved with the start of the period it belongs to, and
 * `packsBought` ignores it once that start no longer matches, so no reset is needed.
 * `isPackOnSale` gathers all conditions for requests, orders and badges. Whatever the price, a
 * pack is counted and its contents determined in `handOver`, directly or when a paid order is
 * delivered.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import {
  isBundleBought,
  isBundleOffered,
  isPackOffered,
  isSoldOut,
  type Pack,
  PackPrice,
  type PackPurchase,
  PackQuota,
  PackType,
} from '#modules/pay/packRules.ts'
import {
  activityRun,
  defineFeature,
  ensure,
  grant,
  isActivityRunning,
  isUnlocked,
  openActivity,
  type Period,
  type Player,
  pay,
  periodStart,
  placeOrder,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** How often each gift pack was bought in the period that began at `since`. */
    packPurchases: ById<{ since: number; buyNum: number }>
  }
  interface Sales {
    pack: { id: number }
  }
}

const FREE_PACK_BADGE = 64

/**
 * Quota types missing here count as `ever`, which never starts over by date.
 */
const periods: Readonly<Record<number, Period>> = {
  [PackQuota.DAILY]: 'day',
  [PackQuota.WEEKLY]: 'week',
  [PackQuota.MONTHLY]: 'month',
}

function quotaStart(player: Player, { quotaType, getActivityId }: Pack): number {
  const activity = DBMgr.data.activityDB[getActivityId]
  const runStart = activity?.continuedTime ? activityRun(player, activity).begin : 0
  // The later start wins. For a weekly pack whose week began on Monday and whose activity run
  // began on Wednesday, purchases count from Wednesday.
  return Math.max(runStart, periodStart(player, periods[quotaType] ?? 'ever'))
}

function packsBought(player: Player, pack: Pack): number {
  const saved = player.notes.packPurchases[pack.id]
  // A count of 3 saved last week reads as 0 this week because the starts differ, though the entry
  // is still there.
  return saved && saved.since === quotaStart(player, pack) ? saved.buyNum : 0
}

function purchasesOf(player: Player): ById<PackPurchase> {
  // Starts from the saved entries, so packs that were never bought are left out. An id whose pack
  // is gone from the table is dropped as well, and so are counts that have lapsed.
  const purchases = Object.keys(player.notes.packPurchases)
    .flatMap(id => DBMgr.data.packageDB[id] ?? [])
    .map(pack => ({ id: pack.id, buyNum: packsBought(player, pack) }))
  return Object.fromEntries(purchases.filter(({ buyNum }) => buyNum > 0).map(purchase => [purchase.id, purchase]))
}

export function isPackOnSale(player: Player, id: number): boolean {
  const pack = DBMgr.data.packageDB[id]
  if (!pack || !isUnlocked(player, pack.unlockId) || isSoldOut(pack, packsBought(player, pack))) return false
  // A pack without a matching activity row isn't bound to any run and skips this check.
  const activity = DBMgr.data.activityDB[pack.getActivityId]
  if (activity && !isActivityRunning(player, activity)) return false
  if (!isMustBuyOffered(player, pack)) return false
  return isPackOffered(pack, player.info.payTotalNum, purchasesOf(player))
}

/** Of the day's must-buys either the bundle is sold or single packs. */
function isMustBuyOffered(player: Player, { type }: Pack): boolean {
  const { [PackType.MUST_BUY]: packs = [], [PackType.MUST_BUY_BUNDLE]: bundles = [] } = DBMgr.payGiftPackTypeMap
  const [day, bought] = [{ packs, bundle: bundles[0] }, (pack: Pack) => packsBought(player, pack)]
  // Once the bundle is bought the single packs go off sale. For the bundle, `isBundleOffered`
  // decides on the same counts, and packs of other types pass.
  if (type === PackType.MUST_BUY) return !isBundleBought(day, bought)
  return type !== PackType.MUST_BUY_BUNDLE || isBundleOffered(day, bought)
}

/** For the badges of shelves. */
export function hasFreePack(player: Player, packs: readonly Pack[] = []): boolean {
  return packs.some(({ id, priceType }) => priceType === PackPrice.FREE && isPackOnSale(player, id))
}

function handOver(player: Player, pack: Pack) {
  // Has to be read before the entry is overwritten. In a new period it starts from 0, so the first
  // purchase is saved as 1 with the new start.
  const buyNum = packsBought(player, pack) + 1
  player.notes.packPurchases[pack.id] = { since: quotaStart(player, pack), buyNum }
  return { items: pack.commodity, extra: { packageBuyNum: { id: pack.id, buyNum } } }
}

export default defineFeature({
  notes: { packPurchases: {} },
  messages: {
    13801: player => ({ buyNumMap: purchasesOf(player) }),

    13802(player, ask) {
      const pack = row('packageDB', ask.id)
      const { id, priceType, getActivityId } = pack
      // Called for its check alone, which refuses a closed activity before the general sold-out
      // message can come up.
      if (DBMgr.data.activityDB[getActivityId]) openActivity(player, getActivityId)
      ensure(isPackOnSale(player, id), '礼包已售罄')
      // Returns before anything is counted or granted; that happens in `deliver` once the order is
      // finished. Free packs pass both price checks and are handed over at once.
      if (priceType === PackPrice.MONEY) return placeOrder(player, pack.pay, { kind: 'pack', details: { id } })
      if (priceType === PackPrice.ITEMS) pay(player, pack.nonPay)
      const { items, extra } = handOver(player, pack)
      return { ...grant(player, items), ...extra }
    },
  },
  goods: {
    pack: {
      isOnSale: (player, { id }) => isPackOnSale(player, id),
      deliver: (player, { id }) => handOver(player, row('packageDB', id)),
    },
  },
  badges: player => ({ [FREE_PACK_BADGE]: hasFreePack(player, DBMgr.payGiftPackTypeMap[PackType.GIFT_PAGE]) }),
})
