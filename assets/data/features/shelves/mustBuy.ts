/*
 * Sets up the daily packs and a bundle of them all. The packs come first, because `contentsOf`
 * adds up their finished rows to fill the bundle, which therefore follows a change to a pack by
 * itself.
 */
import type { PackageRow } from '#db/packageDB.ts'
import { Feature } from '#enums/Feature.ts'
import type { Pair } from '#model/db.ts'
import { activity } from '../../activities.ts'
import * as Get from '../../mainLine/loot.ts'
import { pack } from '../../products.ts'

const MUST_BUY = 25_001
const DISCOUNT_GROUP = 5

export const mustBuyActivity = activity(MUST_BUY, '每日必买', {
  parameter1: DISCOUNT_GROUP,
  unlockId: Feature.NEWBIE_GIFTS,
  sort: 2,
})

/**
 * Spread into each pack before its own columns, so that these win: the bundle turns type 6 into 7
 * this way.
 */
const daily = { type: 6, getActivityId: MUST_BUY, quotaType: 1 }

const packs = [
  pack(58_301, '每日一礼', [Get.jade(10), Get.coins(3000)], daily),
  pack(58_302, '铜钱小包', [Get.coins(20_000), Get.fragmentChests(1)], { ...daily, nonPay: [Get.jade(60)], number: 2 }),
  pack(58_303, '求仙小包', [Get.summons(1), Get.coins(5000)], { ...daily, yuan: 1 }),
  pack(58_304, '时光小包', [Get.hourglasses(1), Get.jade(30)], { ...daily, yuan: 3 }),
  pack(58_305, '精魄小包', [Get.essence(40), Get.jade(60)], { ...daily, yuan: 6 }),
  pack(58_306, '群仙小包', [Get.summons(3), Get.jade(120)], { ...daily, yuan: 12 }),
]

/** All that the packs of a day hold together. */
function contentsOf(all: readonly PackageRow[]): Pair[] {
  // Keyed by item, so an item found in several packs becomes one entry. A pack's `number`
  // multiplies its contents: one with `number` 2 counts twice.
  const sums = new Map<number, number>()
  for (const { commodity, number } of all) {
    for (const [item, count] of commodity) {
      sums.set(Number(item), (sums.get(Number(item)) ?? 0) + Number(count) * number)
    }
  }
  return [...sums]
}

/**
 * Its 18 yuan stand against 22 for the four packs with a yuan price, 1 + 3 + 6 + 12; this price is
 * not derived and needs a look when theirs change.
 */
const bundle = pack(58_307, '每日必买全套', contentsOf(packs), { ...daily, type: 7, yuan: 18 })

export const mustBuyPacks = [...packs, bundle]
