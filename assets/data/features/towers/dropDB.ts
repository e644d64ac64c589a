/*
 * Puts the drops of Penglai into the drop table.
 */
import type { DropRow } from '#db/dropDB.ts'
import { penglaiDrops } from './penglaiGoods.ts'

export const rows: DropRow[] = [...penglaiDrops]
