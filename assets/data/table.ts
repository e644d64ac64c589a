import type { Rows } from '#model/db.ts'

/** Some rows of a table: by their ids, or as a list of rows that bear their id. */
export type RowList<R> = Rows<R> | readonly (R & { id: number })[]

/** Puts a table together from several lists. An id that occurs twice fails the check, the tests and the build. */
export function table<R>(name: string, ...lists: RowList<R>[]): Rows<R> {
  const rows: Rows<R> = {}
  for (const [id, row] of lists.flatMap(entriesOf)) {
    if (Object.hasOwn(rows, id)) throw new Error(`${name} has two rows with the id ${id}`)
    rows[id] = row
  }
  return rows
}

function entriesOf<R>(list: RowList<R>): [id: string, row: R][] {
  return isList(list) ? list.map(row => [String(row.id), row]) : Object.entries(list)
}

const isList = <R>(list: RowList<R>): list is readonly (R & { id: number })[] => Array.isArray(list)

/** The ids that any of several lists has, where they are known to the type check. */
export type IdsOf<List> = List extends unknown ? keyof List : never

/** One list out of several whose ids the type check knows. */
export function joinLists<Lists extends readonly Rows<object>[]>(name: string, ...lists: Lists): Lists[number] {
  return table(name, ...lists)
}
