import type { OpenRow, Pair, Rows } from '#model/db.ts'

/** Rewards by damage to the world boss. */
export interface WorldBossDamageRewardsRow extends OpenRow {
  id: number
  act_id: number
  Reward: Pair[]
  /** 1: the main screen calls it out, in the words of `word`, until it is claimed. */
  bubble: number
  word: string
}

export const rows: Rows<WorldBossDamageRewardsRow> = {}
