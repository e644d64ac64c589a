import type { OpenRow, Rows } from '#model/db.ts'

/** The odds of a pool as the player reads them. */
export type CallDesRow = OpenRow

export const rows: Rows<CallDesRow> = {}
