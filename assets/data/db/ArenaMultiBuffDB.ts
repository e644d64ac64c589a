import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A bonus of the three-team competition. */
export type ArenaMultiBuffRow = OpenRow

export const rows: Rows<ArenaMultiBuffRow> = {}
