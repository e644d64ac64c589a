import type { OpenRow, Rows } from '#model/db.ts'

/** An event of the Penglai expedition. */
export type ExpeditionEventRow = OpenRow

export const rows: Rows<ExpeditionEventRow> = {}
