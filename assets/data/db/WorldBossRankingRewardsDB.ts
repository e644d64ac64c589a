import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { worldBossRankRewards } from '../features/bosses/worldBoss.ts'

/** What a range of ranks against the world boss brings; `stage` holds the activity. */
export interface WorldBossRankingRewardsRow {
  id: number
  stage: number
  ranking: number[]
  Reward: Pair[]
}

export const links: Links<WorldBossRankingRewardsRow> = { stage: 'activityDB', Reward: 'pairs' }

export const rows: Rows<WorldBossRankingRewardsRow> = byId(worldBossRankRewards([1, 2, 3, 10, 30, 100], 400, 167))
