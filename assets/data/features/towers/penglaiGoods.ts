/*
 * Holds the loot, rewards and shop offers of the Penglai expedition as table rows. `Drop` gives
 * the loot its ids, which the rows here and the events in penglaiEvents.ts share, so an event
 * cannot drift away from its loot. YUBI ties the rest together: fights, chests and exploring pay
 * it out, and the bazaar and the market page take it as a price.
 */
import type { DropRow } from '#db/dropDB.ts'
import type { ExpeditionEventShopRow } from '#db/ExpeditionEventShopDB.ts'
import type { ExpeditionExploreRewardRow } from '#db/ExpeditionExploreRewardDB.ts'
import type { ShopRow } from '#db/ShopDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { DAILY, goods, MONTHLY, WEEKLY } from '../../goods.ts'

// What is to be had on the way to Penglai, and for what is brought back from there.

const { GOLD, COIN, YUBI, CHOUKA, UPDAN, EXPDAN, JINGPO, SHENCUI, YUJING, SOULSPAR } = ItemEnums
/**
 * Names and numbers are matched by position, so a new name needs its number at the same place in
 * the list on the right.
 */
const [GEAR_CHEST, HOURGLASS, HERO_INVITATION, FRAGMENT_CHEST, TREASURE_CHEST] = [7015, 7023, 7024, 7030, 7040]

/** All of a drop's items, or one of them by its weight. */
const [ALL, ONE] = [5, 0]

/**
 * `as const` fixes each id as a literal type, which is why `guards` in penglaiEvents.ts has to
 * widen its own parameter. A new entry also needs a row in `penglaiDrops` with the same id.
 */
export const Drop = { GUARDS: 52701, ELITE: 52702, MASTER: 52703, CHEST: 52711, FINE_CHEST: 52712 } as const

/**
 * A third number is the weight and appears just in the rows that yield one item. The weights of
 * each chest add up to 100, so they read as percentages: 40 + 20 + 20 + 20 for the plain one, 40 +
 * 25 + 20 + 15 for the fine one. Keep that sum when adding an item, or the other chances shift.
 */
export const penglaiDrops: DropRow[] = [
  {
    id: Drop.GUARDS,
    droptype: ALL,
    itemid: [
      [YUBI, 30],
      [COIN, 3000],
      [EXPDAN, 600],
    ],
  },
  {
    id: Drop.ELITE,
    droptype: ALL,
    itemid: [
      [YUBI, 60],
      [COIN, 6000],
      [UPDAN, 8],
    ],
  },
  {
    id: Drop.MASTER,
    droptype: ALL,
    itemid: [
      [YUBI, 200],
      [GOLD, 100],
      [CHOUKA, 1],
      [FRAGMENT_CHEST, 1],
    ],
  },
  {
    id: Drop.CHEST,
    droptype: ONE,
    itemid: [
      [YUBI, 60, 40],
      [GOLD, 30, 20],
      [UPDAN, 10, 20],
      [JINGPO, 20, 20],
    ],
  },
  {
    id: Drop.FINE_CHEST,
    droptype: ONE,
    itemid: [
      [YUBI, 100, 40],
      [GEAR_CHEST, 1, 25],
      [HOURGLASS, 1, 20],
      [CHOUKA, 1, 15],
    ],
  },
]

/**
 * The last `hierarchy`, 15, equals the layer of the summit map's final column in penglaiMaps.ts:
 * it starts at 9 and has seven columns, so 9 + 6.
 */
export const exploreRewardRows: ExpeditionExploreRewardRow[] = [
  {
    id: 1,
    hierarchy: 5,
    reward: [
      [YUBI, 80],
      [COIN, 10_000],
    ],
  },
  {
    id: 2,
    hierarchy: 10,
    reward: [
      [YUBI, 120],
      [GOLD, 60],
      [GEAR_CHEST, 1],
    ],
  },
  {
    id: 3,
    hierarchy: 15,
    reward: [
      [YUBI, 200],
      [GOLD, 100],
      [CHOUKA, 2],
    ],
  },
]

/**
 * The row wants lists of pairs, so the single commodity and price are each wrapped once more.
 * `discount` is stored beside the price and does not alter it here: the first offer keeps its 9000
 * COIN next to a 6.
 */
const offer = (id: number, commodity: Pair, price: Pair, discount = 0): ExpeditionEventShopRow => ({
  id,
  commodity: [commodity],
  price: [price],
  discount,
})

/** The merfolk sell below the market's prices. */
export const bazaarRows: ExpeditionEventShopRow[] = [
  offer(1, [UPDAN, 20], [COIN, 9000], 6),
  offer(2, [EXPDAN, 5000], [COIN, 8000], 8),
  offer(3, [CHOUKA, 1], [GOLD, 105], 7),
  offer(4, [HOURGLASS, 1], [GOLD, 60], 6),
  offer(5, [GEAR_CHEST, 1], [GOLD, 64], 8),
  offer(6, [JINGPO, 50], [YUBI, 60]),
  offer(7, [TREASURE_CHEST, 1], [YUBI, 120], 5),
  offer(8, [YUJING, 100], [COIN, 6400], 8),
]

/** The Penglai page of the market. */
export const penglaiGoods: ShopRow[] = [
  goods(301, [CHOUKA, 1], [YUBI, 300], WEEKLY, 5),
  goods(302, [UPDAN, 20], [YUBI, 80], DAILY, 3),
  goods(303, [GEAR_CHEST, 1], [YUBI, 200], WEEKLY, 3),
  goods(304, [FRAGMENT_CHEST, 1], [YUBI, 60], DAILY, 5),
  goods(305, [YUJING, 100], [YUBI, 60], DAILY, 3),
  goods(306, [SHENCUI, 50], [YUBI, 120], DAILY, 2),
  goods(307, [SOULSPAR, 300], [YUBI, 60], DAILY, 3),
  goods(308, [TREASURE_CHEST, 2], [YUBI, 480], WEEKLY, 3),
  goods(309, [HERO_INVITATION, 1], [YUBI, 6000], MONTHLY, 1),
]
