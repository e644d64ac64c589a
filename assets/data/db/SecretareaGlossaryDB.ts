import type { Rows } from '#model/db.ts'

/** An affix of the secret area. */
export interface SecretareaGlossaryRow {
  id: number
  /** Skills for the player's side, and for the bosses. */
  skillid: number[]
  skillid1: number[]
}

export const rows: Rows<SecretareaGlossaryRow> = {}
