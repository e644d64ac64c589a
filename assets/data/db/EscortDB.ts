import type { Rows } from '#model/db.ts'

/** A ship. */
export interface EscortRow {
  id: number
  name: string
  sceneImage: string
  sceneSoundID: number
  /** Seconds that a robbery may take. */
  loc?: number
}

export const rows: Rows<EscortRow> = {}
