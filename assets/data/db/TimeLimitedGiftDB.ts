import type { Links, Pair, Rows } from '#model/db.ts'

/** A step of a gift offer that runs for a time. */
export interface TimeLimitedGiftRow {
  id: number
  giftId: number
  sort: number
  name: string
  label: string
  discount: number
  giftTips: string
  background: string
  commodity: Pair[]
  /** Row of `RechargeDB`; 0 when an item pays. */
  pay: number
  nonPay: Pair[]
}

export const links: Links<TimeLimitedGiftRow> = { commodity: 'pairs', nonPay: 'pairs' }

export const rows: Rows<TimeLimitedGiftRow> = {}
