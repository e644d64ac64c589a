import type { OpenRow, Rows } from '#model/db.ts'

/** What the treasure draw can give. */
export type GubaoCallRow = OpenRow

export const rows: Rows<GubaoCallRow> = {}
