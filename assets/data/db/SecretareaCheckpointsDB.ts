import type { OpenRow, Rows } from '#model/db.ts'

/** A stage of the secret area. */
export interface SecretareaCheckpointsRow extends OpenRow {
  ID: number
  group: number
  type: number
}

export const rows: Rows<SecretareaCheckpointsRow> = {}
