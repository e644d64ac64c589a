import type { OpenRow, Rows } from '#model/db.ts'

/** A boss of the secret area. */
export type SecretareaMonsterRow = OpenRow

export const rows: Rows<SecretareaMonsterRow> = {}
