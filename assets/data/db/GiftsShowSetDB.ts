import type { OpenRow, Rows } from '#model/db.ts'

/** When a gift pack is shown. */
export type GiftsShowSetRow = OpenRow

export const rows: Rows<GiftsShowSetRow> = {}
