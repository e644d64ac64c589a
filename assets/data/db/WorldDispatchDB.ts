import type { OpenRow, Rows } from '#model/db.ts'

/** A line met on a world-map mission. */
export interface WorldDispatchRow extends OpenRow {
  id: number
  group: number
  time: number
}

export const rows: Rows<WorldDispatchRow> = {}
