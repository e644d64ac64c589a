import type { OpenRow, Rows } from '#model/db.ts'

/** A gift of the opening weeks. */
export type SevenDaysGiftRow = OpenRow

export const rows: Rows<SevenDaysGiftRow> = {}
