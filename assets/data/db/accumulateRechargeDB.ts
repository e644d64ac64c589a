import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { GRADE_FUND, GUIXU_FUND } from '../features/shelves/funds.ts'
import { rechargeTreasures } from '../features/shelves/rechargeTreasures.ts'
import { cardItem } from '../treasures/rows.ts'

/** A treasure that is made from recharge points; each follows the one before it. */
export interface AccumulateRechargeRow {
  /** From 1 on, without a gap. */
  id: number
  /** The treasure's card. */
  gubaoId: number
  consume: Pair[]
  reward: Pair[]
  /** Activities that sell something to whoever lacks points. */
  jump: number[]
}

export const links: Links<AccumulateRechargeRow> = { gubaoId: 'itemsDB', consume: 'pairs', reward: 'pairs' }

export const rows: Rows<AccumulateRechargeRow> = byId(
  rechargeTreasures.map(({ treasure, points, extra }, index) => ({
    id: index + 1,
    gubaoId: cardItem(treasure),
    consume: [[ItemEnums.RECHARGE_POINT, points]],
    reward: [[cardItem(treasure), 1], extra],
    jump: [GRADE_FUND, GUIXU_FUND],
  })),
)
