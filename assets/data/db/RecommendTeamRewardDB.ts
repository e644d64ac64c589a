import type { OpenRow, Rows } from '#model/db.ts'

/** A reward for building such line-ups. */
export interface RecommendTeamRewardRow extends OpenRow {
  id: number
  page: number
}

export const rows: Rows<RecommendTeamRewardRow> = {}
