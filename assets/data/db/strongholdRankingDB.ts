import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank at a stronghold. */
export type StrongholdRankingRow = OpenRow

export const rows: Rows<StrongholdRankingRow> = {}
