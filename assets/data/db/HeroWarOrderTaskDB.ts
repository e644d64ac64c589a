import type { OpenRow, Rows } from '#model/db.ts'

/** A task of a hero pass. */
export interface HeroWarOrderTaskRow extends OpenRow {
  id: number
  activity: number
}

export const rows: Rows<HeroWarOrderTaskRow> = {}
