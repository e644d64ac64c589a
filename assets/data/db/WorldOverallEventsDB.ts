import type { OpenRow, Rows } from '#model/db.ts'

/** An event of the world map. */
export type WorldOverallEventsRow = OpenRow

export const rows: Rows<WorldOverallEventsRow> = {}
