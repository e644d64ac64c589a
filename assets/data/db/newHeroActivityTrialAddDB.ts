import type { OpenRow, Rows } from '#model/db.ts'

/** A bonus of the new-hero trial. */
export interface NewHeroActivityTrialAddRow extends OpenRow {
  ID: number
}

export const rows: Rows<NewHeroActivityTrialAddRow> = {}
