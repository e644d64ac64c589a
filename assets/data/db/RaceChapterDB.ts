import type { OpenRow, Rows } from '#model/db.ts'

/** A floor of a race tower. */
export interface RaceChapterRow extends OpenRow {
  id: number
  pagodaId: number
}

export const rows: Rows<RaceChapterRow> = {}
