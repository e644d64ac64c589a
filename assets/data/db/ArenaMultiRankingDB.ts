import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank in the competition. */
export type ArenaMultiRankingRow = OpenRow

export const rows: Rows<ArenaMultiRankingRow> = {}
