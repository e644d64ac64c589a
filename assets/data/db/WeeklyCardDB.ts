/*
 * Wraps the single week card from the passes feature as a table whose only row has the key 1.
 */
import type { Links, Pair, Rows } from '#model/db.ts'
import { weeklyCard } from '../features/passes/weeklyCard.ts'

/** The week card. */
export interface WeeklyCardRow {
  id: number
  /** At the purchase. */
  Reward: Pair[]
  dailyReward: Pair[]
}

export const links: Links<WeeklyCardRow> = { Reward: 'pairs', dailyReward: 'pairs' }

export const rows: Rows<WeeklyCardRow> = { 1: weeklyCard }
