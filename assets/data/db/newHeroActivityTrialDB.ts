import type { Rows, StageRow } from '#model/db.ts'

/** A stage of the new-hero trial. */
export interface NewHeroActivityTrialRow extends StageRow {
  sceneSoundID: number
}

export const rows: Rows<NewHeroActivityTrialRow> = {}
