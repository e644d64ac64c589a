import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A floor of the Guixu tower. */
export interface GuixuChapterRow extends OpenRow {
  id: number
}

export const rows: Rows<GuixuChapterRow> = {}
