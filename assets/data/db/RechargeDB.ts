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
  priceParameter: string
  /** Table of the goods, 1 to 6, and the row there. */
  type: number
  parameter: number
}

const own: Rows<RechargeRow> = {
  1: { id: 1, productName: '六十仙玉', productDesc: '六十仙玉', price: 6, priceParameter: '', type: 4, parameter: 1 },
  2: { id: 2, productName: '三百仙玉', productDesc: '三百仙玉', price: 30, priceParameter: '', type: 4, parameter: 2 },
  3: { id: 3, productName: '六百八十仙玉', productDesc: '六百八十仙玉', price: 68, priceParameter: '', type: 4, parameter: 3 },
  4: { id: 4, productName: '一千二百八十仙玉', productDesc: '一千二百八十仙玉', price: 128, priceParameter: '', type: 4, parameter: 4 },
  5: { id: 5, productName: '三千二百八十仙玉', productDesc: '三千二百八十仙玉', price: 328, priceParameter: '', type: 4, parameter: 5 },
  6: { id: 6, productName: '六千四百八十仙玉', productDesc: '六千四百八十仙玉', price: 648, priceParameter: '', type: 4, parameter: 6 },
  7: { id: 7, productName: '新手礼包', productDesc: '新手礼包', price: 6, priceParameter: '', type: 1, parameter: 1 },
}

const productsOf = (goods: Rows<{ id: number; name: string; yuan?: number }>, type: number) =>
  Object.values(goods).flatMap(({ id, name, yuan }) => (yuan ? [product(id, name, yuan, type)] : []))
const derived = [...productsOf(packs, ProductType.PACK), ...productsOf(pricings, ProductType.PRICING)]

const ofFeatures = import.meta.glob<RowList<RechargeRow>>('../features/*/RechargeDB.ts', { eager: true, import: 'rows' })

export const rows = table<RechargeRow>('RechargeDB', own, derived, ...Object.values(ofFeatures))
