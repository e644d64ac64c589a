import type { Links, Pair, Rows } from '#model/db.ts'
import { starGifts } from '../features/events/trial.ts'

/** A reward for the stars of a hero. Its id begins with that of the activity. */
export interface AscendingStarRow {
  rewardID: number
  /** Hero and stars. */
  parameter: [hero: number, stars: number]
  reward: Pair[]
  /** Above 0: a great reward. */
  show: number
  /** The way to more stars. */
  skip: number
}

export const links: Links<AscendingStarRow> = { reward: 'pairs', skip: 'ItemsGetWayDB' }

export const rows: Rows<AscendingStarRow> = Object.fromEntries(starGifts.map(row => [row.rewardID, row]))
