import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by the server's damage. */
export interface WorldBossDamageServerRewardsRow extends OpenRow {
  id: number
  act_id: number
}

export const rows: Rows<WorldBossDamageServerRewardsRow> = {}
