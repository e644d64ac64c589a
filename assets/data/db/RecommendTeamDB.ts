import type { OpenRow, Rows } from '#model/db.ts'

/** A line-up worth trying. */
export interface RecommendTeamRow extends OpenRow {
  id: number
  page: number
}

export const rows: Rows<RecommendTeamRow> = {}
