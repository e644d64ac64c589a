import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A rank title and its tasks. */
export type TiandaoTaskRow = OpenRow

export const rows: Rows<TiandaoTaskRow> = {}
