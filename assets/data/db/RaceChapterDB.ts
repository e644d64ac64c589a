import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A floor of a race tower. */
export interface RaceChapterRow extends OpenRow {
  id: number
  pagodaId: number
}

export const rows: Rows<RaceChapterRow> = {}
