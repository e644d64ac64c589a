import type { OpenRow, Rows } from '#model/db.ts'

/** A sign-in day of the new-hero event. */
export interface NewHeroActivitySignRow extends OpenRow {
  id: number
}

export const rows: Rows<NewHeroActivitySignRow> = {}
