import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards of a layer of the expedition. */
export type ExpeditionExploreRewardRow = OpenRow

export const rows: Rows<ExpeditionExploreRewardRow> = {}
