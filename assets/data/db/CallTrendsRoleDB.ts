import type { OpenRow, Rows } from '#model/db.ts'

/** When a hero joins a pool. */
export type CallTrendsRoleRow = OpenRow

export const rows: Rows<CallTrendsRoleRow> = {}
