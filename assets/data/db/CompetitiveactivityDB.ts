import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { arenaEventBands } from '../features/hallPages/arena.ts'

/** What the arena's event pays for a rank at its end. */
export interface CompetitiveactivityRow {
  id: number
  /** The `stage` of the activities that use it. */
  activityId: number
  /** First and last rank. */
  ranking: number[]
  Reward: Pair[]
}

export const links: Links<CompetitiveactivityRow> = { Reward: 'pairs' }

export const rows = byId(arenaEventBands)
