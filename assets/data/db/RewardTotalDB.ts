import type { OpenRow, Rows } from '#model/db.ts'

/** A reward for many activities together. */
export type RewardTotalRow = OpenRow

export const rows: Rows<RewardTotalRow> = {}
