import type { OpenRow, Rows } from '#model/db.ts'

/** A sage seat. */
export type SageInfoRow = OpenRow

export const rows: Rows<SageInfoRow> = {}
