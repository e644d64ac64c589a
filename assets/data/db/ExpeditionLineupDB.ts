import type { OpenRow, Rows } from '#model/db.ts'

/** A line-up met on the expedition. */
export type ExpeditionLineupRow = OpenRow

export const rows: Rows<ExpeditionLineupRow> = {}
