import type { OpenRow, Rows } from '#model/db.ts'

/** A floor of the Guixu tower. */
export interface GuixuChapterRow extends OpenRow {
  id: number
}

export const rows: Rows<GuixuChapterRow> = {}
