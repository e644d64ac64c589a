import type { OpenRow, Rows } from '#model/db.ts'

/** An awakening of the soul vessels. */
export type SoulWakeRow = OpenRow

export const rows: Rows<SoulWakeRow> = {}
