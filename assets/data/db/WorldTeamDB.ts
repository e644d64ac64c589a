import type { OpenRow, Rows } from '#model/db.ts'

/** An exploration team. */
export type WorldTeamRow = OpenRow

export const rows: Rows<WorldTeamRow> = {}
