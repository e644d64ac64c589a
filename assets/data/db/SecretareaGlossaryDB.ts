import type { OpenRow, Rows } from '#model/db.ts'

/** An affix of the secret area. */
export type SecretareaGlossaryRow = OpenRow

export const rows: Rows<SecretareaGlossaryRow> = {}
