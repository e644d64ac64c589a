import type { OpenRow, Rows } from '#model/db.ts'

/** A leaderboard. */
export type RankingRow = OpenRow

export const rows: Rows<RankingRow> = {}
