import type { OpenRow, Rows } from '#model/db.ts'

/** A step of a totem. */
export interface TotemsUpRow extends OpenRow {
  ID: number
  totemsID: number
}

export const rows: Rows<TotemsUpRow> = {}
