import { clone, type Node } from '#engine'

/** Draws each record into a child of `holder`. Missing children are copies of the first one, spare ones are hidden. */
export function fillRows<T>(holder: Node, records: readonly T[], draw: (row: Node, record: T, index: number) => void) {
  const [pattern] = holder.children
  while (pattern && holder.children.length < records.length) holder.add(clone(pattern))
  for (const [index, row] of holder.children.entries()) {
    row.active = index < records.length
    if (row.active) draw(row, records[index]!, index)
  }
}
