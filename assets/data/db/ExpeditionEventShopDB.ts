import type { Links, Pair, Rows } from '#model/db.ts'
import { bazaarRows } from '../features/towers/penglaiGoods.ts'

/** An offer of the shops that stand on the way of the expedition. */
export interface ExpeditionEventShopRow {
  id: number
  /** The first pair is what is sold, and what it costs. */
  commodity: Pair[]
  price: Pair[]
  /** Tenths of the usual price; 0 for none. */
  discount: number
}

export const links: Links<ExpeditionEventShopRow> = { commodity: 'pairs', price: 'pairs' }

export const rows: Rows<ExpeditionEventShopRow> = Object.fromEntries(bazaarRows.map(row => [row.id, row]))
