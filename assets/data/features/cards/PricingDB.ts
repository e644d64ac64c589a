import type { PricingRow } from '#db/PricingDB.ts'
import { pricing } from '../../products.ts'

export const PRIVILEGE_PRICE = 58_110
export const LIFETIME_PRICE = 58_111
/** The page of the lifetime card shows this product's price. */
export const LIFETIME_PRODUCT = 32_188

export const rows: PricingRow[] = [
  pricing(PRIVILEGE_PRICE, '特权卡', 68),
  { id: LIFETIME_PRICE, name: '终身卡', rechargeId: LIFETIME_PRODUCT, extraRewards: [] },
]
