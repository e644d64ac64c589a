import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A line of a story scene. */
export type DramaplotRow = OpenRow

export const rows: Rows<DramaplotRow> = {}
