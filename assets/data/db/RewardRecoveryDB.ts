import type { OpenRow, Rows } from '#model/db.ts'

/** A missed reward that can be had back. */
export type RewardRecoveryRow = OpenRow

export const rows: Rows<RewardRecoveryRow> = {}
