import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by damage to the world boss. */
export interface WorldBossDamageRewardsRow extends OpenRow {
  id: number
  act_id: number
}

export const rows: Rows<WorldBossDamageRewardsRow> = {}
