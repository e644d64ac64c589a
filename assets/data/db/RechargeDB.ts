import { ProductType } from '#enums/ProductType.ts'
import type { Rows } from '#model/db.ts'
import { product } from '../products.ts'
import { type RowList, table } from '../table.ts'
import { rows as pricings } from './PricingDB.ts'
import { rows as packs } from './packageDB.ts'

/** Something that is paid for with real money. */
export interface RechargeRow {
  id: number
  productName: string
  productDesc: string
  /** Yuan. */
  price: number
  /** The product's id in the stores, which their SDK is told. */
  priceParameter: string
  /** Table of the goods, 1 to 6, and the row there. */
  type: number
  parameter: number
}

const own: Rows<RechargeRow> = {
  1: product(1, '六十仙玉', 6, ProductType.TOP_UP),
  2: product(2, '三百仙玉', 30, ProductType.TOP_UP),
  3: product(3, '六百八十仙玉', 68, ProductType.TOP_UP),
  4: product(4, '一千二百八十仙玉', 128, ProductType.TOP_UP),
  5: product(5, '三千二百八十仙玉', 328, ProductType.TOP_UP),
  6: product(6, '六千四百八十仙玉', 648, ProductType.TOP_UP),
  7: product(7, '新手礼包', 6, ProductType.NEWBIE_GIFT, 1),
}

const productsOf = (goods: Rows<{ id: number; name: string; yuan?: number }>, type: number) =>
  Object.values(goods).flatMap(({ id, name, yuan }) => (yuan ? [product(id, name, yuan, type)] : []))
const derived = [...productsOf(packs, ProductType.PACK), ...productsOf(pricings, ProductType.PRICING)]

const ofFeatures = import.meta.glob<RowList<RechargeRow>>('../features/*/RechargeDB.ts', { eager: true, import: 'rows' })

export const rows = table<RechargeRow>('RechargeDB', own, derived, ...Object.values(ofFeatures))
