import type { OpenRow, Rows } from '#model/db.ts'

/** A day of the new-hero week card. */
export interface NewHeroActivityWeekRow extends OpenRow {
  ID: number
}

export const rows: Rows<NewHeroActivityWeekRow> = {}
