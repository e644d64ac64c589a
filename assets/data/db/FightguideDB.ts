import type { OpenRow, Rows } from '#model/db.ts'

/** A step of a lesson in fighting. */
export interface FightguideRow extends OpenRow {
  id: number
  checkpoint: number
}

export const rows: Rows<FightguideRow> = {}
