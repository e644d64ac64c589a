import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A step of the tutorial. */
export type GuideRow = OpenRow

export const rows: Rows<GuideRow> = {}
