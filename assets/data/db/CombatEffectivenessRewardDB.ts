import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank in combat power. */
export type CombatEffectivenessRewardRow = OpenRow

export const rows: Rows<CombatEffectivenessRewardRow> = {}
