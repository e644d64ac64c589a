import type { Rows } from '#model/db.ts'

/** A bonus of the new-hero trial. */
export interface NewHeroActivityTrialAddRow {
  ID: number
  /** Skills for the heroes, and for the enemies. */
  increase: number[]
  reduceProfit: number[]
}

export const rows: Rows<NewHeroActivityTrialAddRow> = {}
