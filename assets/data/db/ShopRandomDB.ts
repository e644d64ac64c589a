import type { OpenRow, Rows } from '#model/db.ts'

/** What the travelling trader may carry. */
export type ShopRandomRow = OpenRow

export const rows: Rows<ShopRandomRow> = {}
