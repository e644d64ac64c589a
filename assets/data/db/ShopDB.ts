/*
 * Builds the offers of the shops when the module loads. Handwritten offers, a repeated set for
 * each mode's currency, and offers derived from the hero list are gathered in `own`, which `table`
 * receives together with the lists that feature folders supply. Offers are written through
 * `goods`, as id, commodity, price, limit type and quantity, with an optional object for further
 * fields. Ids go by hundreds, so generated and handwritten ones must be kept from meeting.
 */
import { heroes } from '#assets/data/heroes/index.ts'
import { fragmentItem, roleRow, weaponItem } from '#assets/data/heroes/rows.ts'
import { cardItem as treasureCard, universalItem } from '#assets/data/treasures/rows.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair } from '#model/db.ts'
import type { Num } from '#types'
import { DAILY, goods, MONTHLY, ONCE, WEEKLY } from '../goods.ts'
import { type RowList, table } from '../table.ts'

/** An offer of a shop. */
export interface ShopRow {
  id: number
  /** Page; 0 are the quick purchases. */
  shopId: number
  commodity: Pair[]
  price: Pair[]
  /** 1 a day, 2 a week, 3 a month, 4 once; 0 no limit. */
  limitType: number
  /**
   * Counts purchases within the period that `limitType` names: DAILY with 3 means three a day.
   */
  limitQuantity: number
  /** Player or guild level, by `type`. */
  limitLevel: number
  /**
   * The offers priced in GONGHUIBI set 2 here, along with their own `limitLevel`.
   */
  type: number
  /**
   * Offer 505 sets 500 explicitly; the other offers written here leave the value to `goods`.
   */
  sort: number
  /** Badge only. */
  discount: number
  /**
   * Set here only by the hero fragment offers, which pair `way` 1 with a one-number `parameter`.
   */
  way: number
  parameter: Num[]
}

export const links: Links<ShopRow> = { commodity: 'pairs', price: 'pairs' }

const { COIN, GOLD, GUIXUBI, GONGHUIBI, JINGPO, SHENCUI, CHANGSHENGYU } = ItemEnums

/** What every mode's own currency buys. */
function modeGoods(page: number, currency: number, more: Partial<ShopRow> = {}): ShopRow[] {
  // Page 4 yields ids 401 to 404 and page 10 yields 1001 to 1004, so further offers of a page
  // start at +5, as 505 does. Buying out the daily and weekly limits takes 7 × 3 × 120 + 5 × 300 +
  // 2 × 500 = 5020 of the currency in a week; the monthly item costs 6000 more.
  return [
    goods(100 * page + 1, [5, 1], [currency, 300], WEEKLY, 5, more),
    goods(100 * page + 2, [20500, 20], [currency, 120], DAILY, 3, more),
    goods(100 * page + 3, [7015, 1], [currency, 500], WEEKLY, 2, more),
    goods(100 * page + 4, [7024, 1], [currency, 6000], MONTHLY, 1, more),
  ]
}

/** The days of the hero page, by race. */
const RACE_DAYS = [1, 3, 4, 5, 6]
/**
 * Prices in JINGPO for a bundle of ten fragments, not for one; the keys must cover every hero
 * quality.
 */
const FRAGMENT_PRICES = { orange: 200, purple: 80, blue: 30 }

/**
 * A hero whose id ends in 07 gets offer 707, so two heroes must not share their last two digits.
 * The parameter is the one-based place of the hero's race in `RACE_DAYS`: race 3 sits at index 1
 * and gives 2, while a race absent from the list would give 0.
 */
const heroGoods = heroes.map(hero =>
  goods(700 + (hero.id % 100), [fragmentItem(hero), 10], [JINGPO, FRAGMENT_PRICES[hero.quality]], DAILY, 3, {
    way: 1, parameter: [RACE_DAYS.indexOf(roleRow(hero).racialType) + 1],
  }))
/**
 * Heroes without a weapon are dropped before `weaponItem` is called. The last two id digits match
 * the fragment offer's: 707 and 807 belong to one hero.
 */
const weaponGoods = heroes.filter(({ weapon }) => weapon).map(hero => goods(800 + (hero.id % 100), [weaponItem(hero), 1], [SHENCUI, 300], DAILY, 1))

/**
 * The closing `map` puts level 18 on all of these, replacing whatever level a single offer might
 * set.
 */
const treasureGoods = [
  goods(140, [ItemEnums.GUBAOJUAN, 1], [COIN, 6000], DAILY, 10),
  goods(141, [ItemEnums.YUJING, 100], [COIN, 8000], DAILY, 10),
  goods(142, [16, 10], [COIN, 8000], DAILY, 10),
  goods(143, [universalItem(2), 5], [COIN, 5000], DAILY, 10),
  goods(144, [universalItem(3), 5], [COIN, 10_000], DAILY, 10),
  goods(145, [universalItem(4), 5], [GOLD, 80], DAILY, 10),
  goods(146, [universalItem(5), 5], [GOLD, 160], DAILY, 10),
  goods(147, [treasureCard(301), 1], [COIN, 40_000], ONCE, 1),
  goods(149, [treasureCard(303), 1], [GOLD, 200], WEEKLY, 2),
  // These raise what a mode pays.
  goods(150, [treasureCard(321), 1], [GOLD, 800], ONCE, 1),
  goods(151, [treasureCard(322), 1], [COIN, 80_000], ONCE, 1),
  goods(152, [treasureCard(323), 1], [GOLD, 500], ONCE, 1),
  goods(153, [treasureCard(324), 1], [COIN, 60_000], ONCE, 1),
].map(row => ({ ...row, limitLevel: 18 }))

/**
 * The lists spread in below must be declared above, since they are read as this array is built.
 * Discounts are already in the price: offer 103 asks 120 with badge 8, eight tenths of the 150
 * that offer 1 asks for the same item.
 */
const own: ShopRow[] = [
  // Bought from an item's sources
  goods(1, [5, 1], [GOLD, 150], DAILY, 50),
  goods(22, [222, 1], [GOLD, 200], DAILY, 30),
  goods(23, [223, 1], [GOLD, 100], DAILY, 30),
  goods(2, [20500, 10], [GOLD, 50], DAILY, 20),
  goods(3, [COIN, 10_000], [GOLD, 50]),
  goods(4, [40001, 5000], [GOLD, 40]),
  goods(5, [38, 1], [GOLD, 50], DAILY, 5),
  goods(6, [11, 1], [GOLD, 15], DAILY, 10),
  goods(61, [ItemEnums.SOULSPAR, 500], [GOLD, 60], DAILY, 20),
  goods(62, [164, 5], [GOLD, 50], DAILY, 20),
  goods(63, [165, 1], [GOLD, 100], DAILY, 5),
  goods(7, [173, 1], [GOLD, 50], DAILY, 3),
  goods(40, [ItemEnums.YUJING, 100], [GOLD, 60], DAILY, 20),
  goods(70, [5100, 1], [GOLD, 60], DAILY, 20),
  goods(71, [5001, 50], [GOLD, 30], DAILY, 20),
  goods(72, [5003, 5], [GOLD, 40], DAILY, 10),

  goods(100, [7001, 2], undefined, DAILY, 1),
  goods(101, [40001, 2000], [COIN, 4000], DAILY, 10),
  goods(102, [20500, 10], [COIN, 8000], DAILY, 10),
  goods(103, [5, 1], [GOLD, 120], DAILY, 3, { discount: 8 }),
  goods(122, [222, 1], [COIN, 20_000], DAILY, 2, { limitLevel: 10 }),
  goods(123, [223, 1], [COIN, 10_000], DAILY, 5, { limitLevel: 10 }),
  goods(104, [7015, 1], [GOLD, 80], DAILY, 5),
  goods(105, [7023, 1], [GOLD, 60], DAILY, 2, { discount: 6 }),
  goods(106, [10, 50], [COIN, 5000], DAILY, 3),
  goods(107, [7017, 5], [COIN, 10_000], WEEKLY, 4),
  goods(111, [JINGPO, 10], [ItemEnums.FRIENDSHIP, 10], DAILY, 3),
  goods(108, [12301, 1], [COIN, 12_000], DAILY, 10, { limitLevel: 8 }),
  goods(109, [JINGPO, 100], [GOLD, 100], DAILY, 5, { limitLevel: 10 }),
  goods(110, [SHENCUI, 100], [GOLD, 100], DAILY, 5, { limitLevel: 12 }),
  goods(124, [27011, 5], [COIN, 6000], DAILY, 3, { limitLevel: 10 }),
  goods(125, [27012, 5], [COIN, 6000], DAILY, 3, { limitLevel: 10 }),
  goods(126, [27021, 5], [COIN, 15_000], DAILY, 4, { limitLevel: 15 }),
  goods(127, [27022, 5], [COIN, 15_000], DAILY, 4, { limitLevel: 15 }),
  goods(128, [27031, 5], [GOLD, 100], DAILY, 3, { limitLevel: 20 }),
  goods(129, [27032, 5], [GOLD, 100], DAILY, 3, { limitLevel: 20 }),
  ...treasureGoods,
  goods(154, [232, 2], [GOLD, 40], DAILY, 10, { limitLevel: 8 }),
  goods(155, [7040, 1], [GOLD, 120], DAILY, 20, { limitLevel: 8 }),
  // Whoever has spent the main line's fragments on other heroes can still get his team past the caps of their stars.
  goods(157, [7030, 1], [COIN, 20_000], DAILY, 30, { limitLevel: 15 }),
  goods(173, [7020, 1], [GOLD, 300], DAILY, 3, { limitLevel: 15 }),
  goods(199, [7024, 1], [GOLD, 1500], ONCE, 1, { limitLevel: 15, discount: 5 }),

  ...modeGoods(4, GUIXUBI),
  ...modeGoods(5, GONGHUIBI, { type: 2, limitLevel: 1 }),
  goods(505, [ItemEnums.GONGHUIKEJI, 20], [GONGHUIBI, 60], DAILY, 5, { type: 2, limitLevel: 1, sort: 500 }),
  goods(506, [ItemEnums.SOULSPAR, 300], [GONGHUIBI, 150], DAILY, 2, { type: 2, limitLevel: 3 }),
  goods(507, [7263, 1], [GONGHUIBI, 400], WEEKLY, 3, { type: 2, limitLevel: 5 }),
  ...heroGoods,
  ...weaponGoods,
  ...modeGoods(10, CHANGSHENGYU),
]

/**
 * Vite resolves the pattern at build time, so it has to stay a literal. Eager loading makes the
 * lists available at once, without awaiting; a `ShopDB.ts` exactly one folder below `features` is
 * picked up and must export `rows`.
 */
const ofFeatures = import.meta.glob<RowList<ShopRow>>('../features/*/ShopDB.ts', { eager: true, import: 'rows' })

export const rows = table<ShopRow>('ShopDB', own, ...Object.values(ofFeatures))
