import type { Links, Rows } from '#model/db.ts'

/** A voucher: with `itemId` in hand, `realId` may be bought as `id`. */
export interface RechargeDiscountRow {
  id: number
  realId: number
  itemId: number
  priority: number
}

export const links: Links<RechargeDiscountRow> = { id: 'RechargeDB', realId: 'RechargeDB', itemId: 'itemsDB' }

export const rows: Rows<RechargeDiscountRow> = {
  9: { id: 9, realId: 8, itemId: 216, priority: 1 },
  58102: { id: 58102, realId: 58101, itemId: 216, priority: 1 },
}
