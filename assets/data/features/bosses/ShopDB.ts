/*
 * Goods bought with jade or with the currency that the secret realm pays out.
 */
import type { ShopRow } from '#db/ShopDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAILY, goods, MONTHLY, WEEKLY } from '../../goods.ts'

const { GOLD, HUADAOSHI } = ItemEnums
const QUICK_PURCHASE = { shopId: 0 }

/**
 * The first row sells the secret area's key. Items 7263 and 168 are what the realm's own shop
 * calls LEGEND_SOULS and MYTH_SHARD.
 */
export const rows: ShopRow[] = [
  goods(53001, [53001, 1], [GOLD, 40], DAILY, 5, QUICK_PURCHASE),
  goods(1101, [ItemEnums.DAOYUNJINGSHI, 1], [HUADAOSHI, 60], DAILY, 3),
  goods(1102, [ItemEnums.DUANZAOBI, 200], [HUADAOSHI, 40], DAILY, 5),
  goods(1103, [ItemEnums.SHENCUI, 50], [HUADAOSHI, 50], DAILY, 3),
  goods(1104, [53002, 1], [HUADAOSHI, 30], DAILY, 3),
  goods(1105, [7263, 1], [HUADAOSHI, 200], WEEKLY, 3),
  goods(1106, [168, 20], [HUADAOSHI, 600], MONTHLY, 2),
]
