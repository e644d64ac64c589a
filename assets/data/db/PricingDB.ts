import type { OpenRow, Rows } from '#model/db.ts'

/** The price of an activity. */
export type PricingRow = OpenRow

export const rows: Rows<PricingRow> = {}
