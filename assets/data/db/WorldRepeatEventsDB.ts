import type { OpenRow, Rows } from '#model/db.ts'

/** An event that comes again. */
export type WorldRepeatEventsRow = OpenRow

export const rows: Rows<WorldRepeatEventsRow> = {}
