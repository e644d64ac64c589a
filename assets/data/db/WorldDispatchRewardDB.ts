import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards of such a mission. */
export type WorldDispatchRewardRow = OpenRow

export const rows: Rows<WorldDispatchRewardRow> = {}
