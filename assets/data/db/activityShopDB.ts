import type { Links } from '#model/db.ts'
import { type RowList, table } from '../table.ts'
import type { ShopRow } from './ShopDB.ts'

/** An offer of an activity shop. All limits begin anew with each run of the activity; `limitType` 4 only then. */
export interface ActivityShopRow extends Omit<ShopRow, 'way' | 'parameter'> {
  getActivityId: number
  /** What `limitLevel` asks for: 1 a player level, 3 a layer of the treasure hunt. */
  type: number
  /** Tier of the store's redemption; 0 for plain goods. */
  grade: number
  /** Above 0: the event's entrance calls it out until it is sold out. */
  bubble: number
}

export const links: Links<ActivityShopRow> = { commodity: 'pairs', price: 'pairs' }

const ofFeatures = import.meta.glob<RowList<ActivityShopRow>>('../features/*/activityShopDB.ts', { eager: true, import: 'rows' })

export const rows = table<ActivityShopRow>('activityShopDB', ...Object.values(ofFeatures))
