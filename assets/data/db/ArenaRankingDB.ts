import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank in the arena. */
export type ArenaRankingRow = OpenRow

export const rows: Rows<ArenaRankingRow> = {}
