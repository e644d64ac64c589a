import type { OpenRow, Rows } from '#model/db.ts'

/** The main attributes of a soul slot. */
export type SoulmainAttributelibraryRow = OpenRow

export const rows: Rows<SoulmainAttributelibraryRow> = {}
