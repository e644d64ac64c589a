import type { OpenRow, Rows } from '#model/db.ts'

/** The lifetime card. */
export type LifetimeCardRow = OpenRow

export const rows: Rows<LifetimeCardRow> = {}
