import type { OpenRow, Rows } from '#model/db.ts'

/** A blessing of the expedition. */
export type ExpeditionStrengthenRow = OpenRow

export const rows: Rows<ExpeditionStrengthenRow> = {}
