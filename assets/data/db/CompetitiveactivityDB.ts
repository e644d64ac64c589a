import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank in a contest. */
export type CompetitiveactivityRow = OpenRow

export const rows: Rows<CompetitiveactivityRow> = {}
