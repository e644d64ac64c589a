import type { OpenRow, Rows } from '#model/db.ts'

/** A level of the player. */
export type LeaderLevelRow = OpenRow

export const rows: Rows<LeaderLevelRow> = {}
