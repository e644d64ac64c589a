import type { OpenRow, Rows } from '#model/db.ts'

/** A stage of the new-hero trial. */
export interface NewHeroActivityTrialRow extends OpenRow {
  id: number
}

export const rows: Rows<NewHeroActivityTrialRow> = {}
