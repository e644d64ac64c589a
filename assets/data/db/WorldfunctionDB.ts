import type { Rows, StageRow } from '#model/db.ts'

/** A feature won on the world map. */
export interface WorldfunctionRow extends StageRow {
  name: string
  sceneSoundID: number[]
}

export const rows: Rows<WorldfunctionRow> = {}
