import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards of a match of the competition. */
export type ArenaMultiRewardRow = OpenRow

export const rows: Rows<ArenaMultiRewardRow> = {}
