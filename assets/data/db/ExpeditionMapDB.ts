import type { OpenRow, Rows } from '#model/db.ts'

/** A map of the expedition. */
export type ExpeditionMapRow = OpenRow

export const rows: Rows<ExpeditionMapRow> = {}
