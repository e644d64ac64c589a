import type { ShopRow } from '#db/ShopDB.ts'
import type { Pair } from '#model/db.ts'

/** `limitType` of a row. */
export const [DAILY, WEEKLY, MONTHLY, ONCE] = [1, 2, 3, 4]

/** A row of `ShopDB`. The hundreds of its id are its page. Without a price it is free. */
export function goods(
  id: number,
  commodity: Pair,
  price: Pair | undefined,
  limitType = 0,
  limitQuantity = 0,
  more: Partial<ShopRow> = {},
): ShopRow {
  const usual = { limitLevel: 0, type: 1, discount: 0, way: 0, parameter: [] }
  return {
    id,
    shopId: Math.floor(id / 100),
    sort: id,
    commodity: [commodity],
    price: price ? [price] : [],
    limitType,
    limitQuantity,
    ...usual,
    ...more,
  }
}
