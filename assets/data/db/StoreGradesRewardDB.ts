import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards of a round of the store activity. */
export type StoreGradesRewardRow = OpenRow

export const rows: Rows<StoreGradesRewardRow> = {}
