import type { OpenRow, Rows } from '#model/db.ts'

/** A milestone of a leaderboard. */
export type RankingRewardRow = OpenRow

export const rows: Rows<RankingRewardRow> = {}
