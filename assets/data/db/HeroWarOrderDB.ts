import type { OpenRow, Rows } from '#model/db.ts'

/** A level of a hero pass. */
export interface HeroWarOrderRow extends OpenRow {
  id: number
  activity: number
}

export const rows: Rows<HeroWarOrderRow> = {}
