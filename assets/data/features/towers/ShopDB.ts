/*
 * Puts the goods of Penglai into the shop's table.
 */
import type { ShopRow } from '#db/ShopDB.ts'
import { penglaiGoods } from './penglaiGoods.ts'

export const rows: ShopRow[] = [...penglaiGoods]
