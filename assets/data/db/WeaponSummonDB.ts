import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'

/** The artifact summon. */
export interface WeaponSummonRow {
  id: number
  /** The first pair is the price. */
  consumeOne: Pair[]
  consumeFive: Pair[]
  /** Its tiers, the best first: a row of `dropDB` and its chance in ten-thousandths. */
  weapon: [drop: number, chance: number][]
}

export const links: Links<WeaponSummonRow> = { consumeOne: 'pairs', consumeFive: 'pairs' }

export const rows: Rows<WeaponSummonRow> = {
  1: {
    id: 1, consumeOne: [[ItemEnums.DAOYUNJINGSHI, 1]], consumeFive: [[ItemEnums.DAOYUNJINGSHI, 5]],
    weapon: [[5301, 800], [5302, 2700], [5303, 6500]],
  },
}
