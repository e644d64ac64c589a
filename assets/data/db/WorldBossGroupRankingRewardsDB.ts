import type { OpenRow, Rows } from '#model/db.ts'

/** Group rewards by rank; `stage` holds the activity. */
export interface WorldBossGroupRankingRewardsRow extends OpenRow {
  id: number
  stage: number
}

export const rows: Rows<WorldBossGroupRankingRewardsRow> = {}
