import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A line-up met on the expedition. */
export type ExpeditionLineupRow = OpenRow

export const rows: Rows<ExpeditionLineupRow> = {}
