import { huntOdds } from '../features/treasureHunt/board.ts'
import { table } from '../table.ts'

/** What the tiles of the treasure hunt can give. */
export interface TreasureHuntingProbabilityRow {
  id: number
  /** `activityType` of the hunt. */
  activity: number
  /** Rows of `dropDB`, one for each ring. */
  randomReward: number[]
}

export const rows = table<TreasureHuntingProbabilityRow>('TreasureHuntingProbabilityDB', huntOdds)
