import type { Node } from './node.ts'

/** The node and all that it lies in, up to the root. */
export function lineage(node: Node | undefined): Node[] {
  const line: Node[] = []
  for (let at = node; at; at = at.parent) line.push(at)
  return line
}
