import type { Rows } from '#model/db.ts'

/** A list of rows as a table. */
export const byId = <R extends { id: number }>(rows: readonly R[]): Rows<R> =>
  Object.fromEntries(rows.map(row => [row.id, row]))
