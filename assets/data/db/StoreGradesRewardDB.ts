import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { wheelRewards } from '../features/events/store.ts'

/** What a whole wheel of the store rotation brings. */
export interface StoreGradesRewardRow {
  id: number
  getactivityID: number
  /** The wheel. */
  round: number
  reward: Pair[]
}

export const links: Links<StoreGradesRewardRow> = { reward: 'pairs' }

export const rows = byId(wheelRewards)
