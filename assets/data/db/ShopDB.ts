import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** An offer of a shop. */
export interface ShopRow {
  id: number
  /** Page; 0 are the quick purchases. */
  shopId: number
  commodity: Pair[]
  price: Pair[]
  /** 1 a day, 2 a week, 3 a month, 4 once; 0 no limit. */
  limitType: number
  limitQuantity: number
  /** Player or guild level, by `type`. */
  limitLevel: number
  type: number
  sort: number
  /** Badge only. */
  discount: number
  way: number
  parameter: Num[]
}

export const links: Links<ShopRow> = { commodity: 'pairs', price: 'pairs' }

export const rows: Rows<ShopRow> = {
  1: {
    id: 1, shopId: 0, commodity: [[5, '1']], price: [[4, '150']], limitType: 1, limitQuantity: 50, limitLevel: 0, type: 1, sort: 1, discount: 0, way: 0,
    parameter: [],
  },
  2: {
    id: 2, shopId: 0, commodity: [[20500, '10']], price: [[4, '50']], limitType: 1, limitQuantity: 20, limitLevel: 0, type: 1, sort: 2, discount: 0, way: 0,
    parameter: [],
  },
  3: {
    id: 3, shopId: 0, commodity: [[3, '10000']], price: [[4, '50']], limitType: 0, limitQuantity: 0, limitLevel: 0, type: 1, sort: 3, discount: 0, way: 0,
    parameter: [],
  },
  5: {
    id: 5, shopId: 0, commodity: [[38, '1']], price: [[4, '50']], limitType: 1, limitQuantity: 5, limitLevel: 0, type: 1, sort: 5, discount: 0, way: 0,
    parameter: [],
  },
  101: {
    id: 101, shopId: 1, commodity: [[40001, '2000']], price: [[3, '4000']], limitType: 1, limitQuantity: 5, limitLevel: 0, type: 1, sort: 101, discount: 0,
    way: 0, parameter: [],
  },
  102: {
    id: 102, shopId: 1, commodity: [[20500, '10']], price: [[3, '8000']], limitType: 1, limitQuantity: 5, limitLevel: 0, type: 1, sort: 102, discount: 0,
    way: 0, parameter: [],
  },
  103: {
    id: 103, shopId: 1, commodity: [[11, '2']], price: [[4, '30']], limitType: 1, limitQuantity: 3, limitLevel: 0, type: 1, sort: 103, discount: 8, way: 0,
    parameter: [],
  },
  104: {
    id: 104, shopId: 1, commodity: [[5, '1']], price: [[4, '120']], limitType: 2, limitQuantity: 5, limitLevel: 0, type: 1, sort: 104, discount: 8, way: 0,
    parameter: [],
  },
  105: {
    id: 105, shopId: 1, commodity: [[7017, '1']], price: [[4, '20']], limitType: 1, limitQuantity: 5, limitLevel: 5, type: 1, sort: 105, discount: 0,
    way: 0, parameter: [],
  },
  201: {
    id: 201, shopId: 2, commodity: [[13, '1']], price: [[12, '50']], limitType: 1, limitQuantity: 5, limitLevel: 0, type: 1, sort: 201, discount: 0, way: 0,
    parameter: [],
  },
  202: {
    id: 202, shopId: 2, commodity: [[31003, '5']], price: [[12, '200']], limitType: 2, limitQuantity: 4, limitLevel: 0, type: 1, sort: 202, discount: 0,
    way: 0, parameter: [],
  },
  301: {
    id: 301, shopId: 3, commodity: [[39, '20']], price: [[31, '100']], limitType: 2, limitQuantity: 10, limitLevel: 1, type: 2, sort: 301, discount: 0,
    way: 0, parameter: [],
  },
}
