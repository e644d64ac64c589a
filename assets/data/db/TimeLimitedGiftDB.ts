import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { giftProducts } from '../features/limitGifts/gifts.ts'

/** A product of a gift that runs out. */
export interface TimeLimitedGiftRow {
  id: number
  /** The products with the same one are a chain, and are taken in the order of `sort`. */
  giftId: number
  sort: number
  name: string
  label: string
  discount: string
  giftTips: string
  /** A picture under "icon/" for a chain of one. */
  background: string
  /** Item 0 is the one that the gift features. */
  commodity: Pair[]
  /** Row of `RechargeDB`; 0 without a price in money. */
  pay: number
  /** Vouchers; empty without such a price. */
  nonPay: Pair[]
}

export const links: Links<TimeLimitedGiftRow> = { commodity: 'pairs', pay: 'RechargeDB', nonPay: 'pairs' }

export const rows = byId(giftProducts)
