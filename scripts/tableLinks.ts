/** What a table's file exports. */
export interface TableFile {
  rows: Record<string, object>
  /** Column -> the table that its ids name, or "pairs" for items with their counts. */
  links?: Record<string, string | undefined>
}

export function tableFiles(): Record<string, TableFile> {
  const files = import.meta.glob<TableFile>('../assets/data/db/*DB.ts', { eager: true })
  return Object.fromEntries(Object.entries(files).map(([path, file]) => [path.replace(/.*\/|\.ts$/g, ''), file]))
}

/** One line for each id that names no row. 0 and empty cells name none on purpose. */
export function brokenLinks(tables: Record<string, TableFile>): string[] {
  return Object.entries(tables).flatMap(([name, { rows, links = {} }]) =>
    Object.entries(rows).flatMap(([key, row]) =>
      Object.entries(row).flatMap(([column, cell]) => {
        const target = links[column]
        return target ? cellFaults(tables, target, cell).map(fault => `${name} ${key}, ${column}: ${fault}`) : []
      }),
    ),
  )
}

function cellFaults(tables: Record<string, TableFile>, target: string, cell: unknown): string[] {
  const values: unknown[] = [cell].flat(Number.POSITIVE_INFINITY)
  if (target !== 'pairs') return missingIds(tables, target, values)
  const isList = Array.isArray(cell) && Array.isArray(cell[0])
  const pairs: unknown[][] = isList ? cell : values.length ? [values] : []
  return pairs.flatMap(([item, count]) => [
    ...missingIds(tables, 'itemsDB', [item]),
    ...(Number(item) && !(Number(count) >= 0) ? [`${count} is no count`] : []),
  ])
}

function missingIds(tables: Record<string, TableFile>, target: string, ids: unknown[]): string[] {
  const rows = tables[target]?.rows ?? {}
  return ids.filter(id => id && id !== '0' && !Object.hasOwn(rows, String(id))).map(id => `${target} has no ${id}`)
}
