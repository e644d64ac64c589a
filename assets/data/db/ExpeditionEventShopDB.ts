import type { OpenRow, Rows } from '#model/db.ts'

/** An offer met on the expedition. */
export type ExpeditionEventShopRow = OpenRow

export const rows: Rows<ExpeditionEventShopRow> = {}
