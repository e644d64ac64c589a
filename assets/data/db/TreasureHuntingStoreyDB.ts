import type { Links, Pair } from '#model/db.ts'
import { huntLayers } from '../features/treasureHunt/board.ts'
import { table } from '../table.ts'

/** A layer of the treasure hunt, and what its end brings. */
export interface TreasureHuntingStoreyRow {
  id: number
  /** `activityType` of the hunt. */
  activity: number
  /** Number of the layer, from 1 on. */
  storey: number
  reward: Pair[]
  /** 1 for a grand prize. */
  show: number
}

export const links: Links<TreasureHuntingStoreyRow> = { reward: 'pairs' }

export const rows = table<TreasureHuntingStoreyRow>('TreasureHuntingStoreyDB', huntLayers)
