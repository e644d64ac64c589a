import type { Links, Pair } from '#model/db.ts'
import { type RowList, table } from '../table.ts'

/** The price of an activity. */
export interface PricingRow {
  id: number
  name: string
  /** Row of `RechargeDB`. */
  rechargeId: number
  /** Where it is given, that row is made from it. */
  yuan?: number
  /** What the purchase brings at once. */
  extraRewards: Pair[]
}

export const links: Links<PricingRow> = { extraRewards: 'pairs' }

const ofFeatures = import.meta.glob<RowList<PricingRow>>('../features/*/PricingDB.ts', { eager: true, import: 'rows' })

export const rows = table<PricingRow>('PricingDB', ...Object.values(ofFeatures))
