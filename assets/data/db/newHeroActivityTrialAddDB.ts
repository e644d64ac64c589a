import type { Rows } from '#model/db.ts'
import { trialBonuses } from '../features/events/trial.ts'

/** The trial's bonus for a number of stars of the featured hero. Its id begins with that of the activity. */
export interface NewHeroActivityTrialAddRow {
  ID: number
  star: number
  /** Up to three lines of rich text. */
  describe: string[]
  /** Skills for the heroes, and for the enemies. */
  increase: number[]
  reduceProfit: number[]
}

export const rows: Rows<NewHeroActivityTrialAddRow> = Object.fromEntries(trialBonuses.map(row => [row.ID, row]))
