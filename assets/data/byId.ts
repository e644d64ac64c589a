import type { Rows } from '#model/db.ts'
import { table } from './table.ts'

/** One list of rows as a table. */
export const byId = <R extends { id: number }>(rows: readonly R[]): Rows<R> => table<R>('A list', rows)
