import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A leaderboard. */
export type RankingRow = OpenRow

export const rows: Rows<RankingRow> = {}
