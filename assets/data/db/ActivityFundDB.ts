import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { gradeFundRows } from '../features/shelves/funds.ts'

/** A step of a growth fund. */
export interface FundRow {
  id: number
  /** The fund's period. */
  activity: number
  /** From 1 on; each is bought on its own. */
  stage: number
  /** The player's level, or a storey of the Guixu tower. */
  parameter: number
  freeReward: Pair[]
  /** For whoever has bought the stage. */
  paidReward: Pair[]
}

export const links: Links<FundRow> = { freeReward: 'pairs', paidReward: 'pairs' }

export const rows = byId(gradeFundRows)
