import type { OpenRow, Rows } from '#model/db.ts'

/** A secret area. */
export type SecretareaRow = OpenRow

export const rows: Rows<SecretareaRow> = {}
