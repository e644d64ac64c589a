/*
 * Passes on the item sources behind the reward totals as table rows.
 */
import { sourceWays } from './rewardTotals.ts'

export const rows = [...sourceWays]
