/*
 * Lists the products of the month cards and the lifetime card; a discounted month card names the
 * same goods row as the full-priced one.
 */
import { ProductType } from '#enums/ProductType.ts'
import { product } from '../../products.ts'
import { LIFETIME_PRICE, LIFETIME_PRODUCT } from './PricingDB.ts'

const { MONTH_CARD, PRICING } = ProductType

// the last number names the row of the goods
export const rows = [
  product(8, '超级月卡', 30, MONTH_CARD, 1),
  product(9, '超级月卡（八折）', 24, MONTH_CARD, 1),
  product(58_101, '至尊月卡', 60, MONTH_CARD, 2),
  product(58_102, '至尊月卡（八折）', 48, MONTH_CARD, 2),
  product(LIFETIME_PRODUCT, '终身卡', 198, PRICING, LIFETIME_PRICE),
]
