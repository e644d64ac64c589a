import type { OpenRow, Rows } from '#model/db.ts'

/** A feature won on the world map. */
export type WorldfunctionRow = OpenRow

export const rows: Rows<WorldfunctionRow> = {}
