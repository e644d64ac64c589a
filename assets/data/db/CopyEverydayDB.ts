import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { dungeonRows } from '../features/activities/dungeons.ts'

/** A daily dungeon. */
export interface CopyEverydayRow {
  id: number
  name: string
  /** Caption and picture of its tab. */
  explain: string
  icon: string
  /** Rich text. */
  desc: string
  /** Its feature; with `typeUnlocking` 1 also the level that it asks for, with 2 the checkpoint. */
  parameterUnlocking: number
  typeUnlocking: number
  initialCheckpoints: number
  /** Sweeps of a day, and what a paid one costs. */
  freeFrequency: number
  payFrequency: number
  consume: Pair[]
}

export const links: Links<CopyEverydayRow> = { consume: 'pairs', initialCheckpoints: 'CopyEverydayCheckpointsDB' }

export const rows = byId(dungeonRows)
