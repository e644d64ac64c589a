import { clone, type Node } from '#engine'

/**
 * Draws each record into a child of `holder`, but for its first `skipped` ones. Missing children are copies of the first
 * row, spare ones are hidden.
 */
export function fillRows<T>(
  holder: Node,
  records: readonly T[],
  draw: (row: Node, record: T, index: number) => void,
  skipped = 0,
) {
  const pattern = holder.children[skipped]
  while (pattern && holder.children.length < skipped + records.length) holder.add(clone(pattern))
  for (const [index, row] of holder.children.slice(skipped).entries()) {
    row.active = index < records.length
    if (row.active) draw(row, records[index]!, index)
  }
}
