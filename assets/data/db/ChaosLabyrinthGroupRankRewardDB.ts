/*
 * Builds its rows with the same function as `ChaosLabyrinthRankRewardDB`, but the list of ranks
 * ends at 30 instead of 100 and the other arguments differ.
 */
import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { rankRewardRows } from '../features/bosses/labyrinth.ts'
import type { ChaosLabyrinthRankRewardRow } from './ChaosLabyrinthRankRewardDB.ts'

/** The same for the ranks in the player's group. */
export type ChaosLabyrinthGroupRankRewardRow = ChaosLabyrinthRankRewardRow

export const links: Links<ChaosLabyrinthGroupRankRewardRow> = { reward: 'pairs' }

export const rows = byId(rankRewardRows([1, 2, 3, 10, 30], 300, 167))
