import type { Rows } from '#model/db.ts'

/** A board of the link game. */
export interface WorldGameLayoutRow {
  id: number
  /** 8 rows of 12 cells; 1 for a tile. */
  parameters: number[][]
  /** Seconds. */
  time: number
  /** Picture under "others/". */
  background: string
}

export const rows: Rows<WorldGameLayoutRow> = {}
