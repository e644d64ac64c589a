import type { Rows } from '#model/db.ts'

/** A boss of the secret area. */
export interface SecretareaMonsterRow {
  id: number
  monsterWaveID: number[]
  /** A hidden wave, or 0. */
  conceal: number
}

export const rows: Rows<SecretareaMonsterRow> = {}
