/*
 * Lists the trader's possible wares with their prices and weights, and hands them to `table` under
 * the name `ShopRandomDB`. The ids are separate from those of the shops: 1 exists in both tables
 * with different goods.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair } from '#model/db.ts'
import { table } from '../table.ts'

/** What the travelling trader may carry. */
export interface ShopRandomRow {
  id: number
  commodity: Pair[]
  price: Pair[]
  /** Badge only; 0 for none. */
  discount: number
  /**
   * The weights below run from 15 to 100 and add up to 1160, so they are not percentages; adding a
   * ware changes every other ware's share of the total.
   */
  weight: number
}

export const links: Links<ShopRandomRow> = { commodity: 'pairs', price: 'pairs' }

const { COIN, GOLD } = ItemEnums

/**
 * Wraps the single commodity and price into the lists that a row holds. `discount` never alters
 * the price: ware 3 asks 90 with badge 6, already six tenths of 150.
 */
function ware(id: number, commodity: Pair, price: Pair, weight: number, discount = 0): ShopRandomRow {
  return { id, commodity: [commodity], price: [price], weight, discount }
}

const own: ShopRandomRow[] = [
  ware(1, [40001, 5000], [COIN, 7000], 100, 7),
  ware(2, [20500, 20], [COIN, 12_000], 100, 8),
  ware(3, [5, 1], [GOLD, 90], 60, 6),
  ware(4, [5, 5], [GOLD, 600], 20, 8),
  ware(5, [7015, 1], [COIN, 20_000], 60),
  ware(6, [7023, 1], [GOLD, 50], 50, 5),
  ware(7, [11, 2], [COIN, 4000], 60),
  ware(8, [7017, 5], [COIN, 8000], 50, 8),
  ware(9, [12301, 2], [COIN, 18_000], 60),
  ware(10, [12401, 1], [GOLD, 200], 20, 8),
  ware(61, [7261, 3], [COIN, 9600], 30, 8),
  ware(62, [7262, 1], [COIN, 10_000], 20),
  ware(63, [ItemEnums.SOULSPAR, 500], [COIN, 8000], 20, 8),
  ware(64, [164, 5], [COIN, 7000], 15, 7),
  ware(65, [166, 60], [COIN, 12_000], 20, 8),
  ware(11, [ItemEnums.JINGPO, 50], [COIN, 30_000], 40),
  ware(70, [5100, 2], [COIN, 10_000], 30, 8),
  ware(71, [7020, 1], [GOLD, 210], 15, 7),
  ware(12, [ItemEnums.SHENCUI, 50], [COIN, 30_000], 40),
  ware(40, [ItemEnums.GUBAOJUAN, 3], [GOLD, 270], 30, 6),
  ware(41, [ItemEnums.YUJING, 200], [COIN, 12_000], 30, 8),
  ware(42, [16, 20], [COIN, 12_000], 15, 8),
  ware(43, [17, 5], [GOLD, 60], 15),
  ware(13, [COIN, 30_000], [GOLD, 75], 60, 5),
  ware(50, [228, 200], [COIN, 14_000], 40, 7),
  ware(51, [214, 60], [COIN, 12_000], 30, 7),
  ware(52, [215, 10], [COIN, 20_000], 30),
  ware(53, [231, 100], [COIN, 8000], 30, 7),
  ware(54, [232, 2], [COIN, 16_000], 30),
  ware(55, [7040, 1], [GOLD, 80], 40, 7),
]

export const rows = table<ShopRandomRow>('ShopRandomDB', own)
