import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { treasurePotRows } from '../features/shelves/treasurePot.ts'

/** A day of a treasure pot. */
export interface TreasurePotRow {
  id: number
  /** Its pot. */
  issue: number
  /** Only the first pair counts. */
  dailyReward: Pair[]
  /** 1: the bright ground. */
  background: number
  /** Grand prizes that it adds to its pot. */
  bigPrize: Pair[]
}

export const links: Links<TreasurePotRow> = { dailyReward: 'pairs', bigPrize: 'pairs' }

export const rows = byId(treasurePotRows)
