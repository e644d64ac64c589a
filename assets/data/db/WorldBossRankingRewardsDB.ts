import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank; `stage` holds the activity. */
export interface WorldBossRankingRewardsRow extends OpenRow {
  id: number
  stage: number
}

export const rows: Rows<WorldBossRankingRewardsRow> = {}
