import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { sideStoryRows } from '../story/sideStories.ts'
import type { StoryScene } from './DramaplotDB.ts'

/** A step of a side story. Only its first one has a reward and a place on the chapter map. */
export interface BranchLineRow extends StoryScene {
  /** How it unlocks: 1 at the checkpoint in `parameters`. */
  time: number
  parameters: Num
  feederRewards?: Pair[]
  coordinates?: Num[]
  dynamicIcon?: string
}

export const links: Links<BranchLineRow> = { feederRewards: 'pairs' }

export const rows: Rows<BranchLineRow> = Object.fromEntries(sideStoryRows.map(row => [row.ID, row]))
