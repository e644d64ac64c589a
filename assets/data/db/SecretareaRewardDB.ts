import type { OpenRow, Rows } from '#model/db.ts'

/** A reward of the secret area. */
export interface SecretareaRewardRow extends OpenRow {
  id: number
  SecretareaID: number
}

export const rows: Rows<SecretareaRewardRow> = {}
