import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A reward for many activities together. */
export type RewardTotalRow = OpenRow

export const rows: Rows<RewardTotalRow> = {}
