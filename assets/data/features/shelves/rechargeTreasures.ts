import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'

/** A treasure that is made from recharge points, and what comes with it. */
interface Step {
  treasure: number
  points: number
  extra: Pair
}

/** In their order: each is made after the one before it. */
export const rechargeTreasures: readonly Step[] = [
  { treasure: 302, points: 68, extra: [ItemEnums.GUBAOJUAN, 10] },
  { treasure: 304, points: 198, extra: [ItemEnums.CHOUKA, 10] },
  { treasure: 309, points: 648, extra: [ItemEnums.GUBAOJUAN, 50] },
]
