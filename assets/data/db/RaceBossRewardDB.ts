import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards of a boss of a race tower. */
export interface RaceBossRewardRow extends OpenRow {
  id: number
  pagodaId: number
}

export const rows: Rows<RaceBossRewardRow> = {}
