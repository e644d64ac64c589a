import type { Rows } from '#model/db.ts'
import type { ShopRow } from './ShopDB.ts'

/** An offer of an activity shop. */
export interface ActivityShopRow extends Pick<ShopRow, 'commodity' | 'price' | 'limitType' | 'limitQuantity'> {
  id: number
  getActivityId: number
  limitQuantity: number
  /** Above 0: the event's entrance calls it out until it is sold out. */
  bubble: number
}

export const rows: Rows<ActivityShopRow> = {}
