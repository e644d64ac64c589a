/*
 * Keys by id the rewards for ranks within a group, built like those of
 * `WorldBossRankingRewardsDB`, but its list of ranks stops at 30 instead of 100.
 */
import type { Links, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { worldBossRankRewards } from '../features/bosses/worldBoss.ts'
import type { WorldBossRankingRewardsRow } from './WorldBossRankingRewardsDB.ts'

/** The same for the ranks within a group. */
export type WorldBossGroupRankingRewardsRow = WorldBossRankingRewardsRow

export const links: Links<WorldBossGroupRankingRewardsRow> = { stage: 'activityDB', Reward: 'pairs' }

export const rows: Rows<WorldBossGroupRankingRewardsRow> = byId(worldBossRankRewards([1, 2, 3, 10, 30], 200, 166))
