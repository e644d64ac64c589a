import type { OpenRow, Rows } from '#model/db.ts'

/** Daily rewards of the secret realm. */
export type DaoYunDayRankRewardRow = OpenRow

export const rows: Rows<DaoYunDayRankRewardRow> = {}
