import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards of a boss of the Guixu tower. */
export type GuixuBossRewardRow = OpenRow

export const rows: Rows<GuixuBossRewardRow> = {}
