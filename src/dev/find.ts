import { type Node, stage } from '#engine'
import type { Seen } from './contract.ts'
import { middle, reachable, startOf, textsIn } from './nodes.ts'

/** A node that can be seen, by its path. */
export function find(path: string): Seen | undefined {
  const [start, rest] = startOf(path)
  const node = start?.find(rest)
  return node?.activeInTree ? seen(node) : undefined
}

/** The same for a node that has to hear a finger; throws where it would not. */
export function aim(path: string): Seen {
  return seen(reachable(path))
}

function seen(node: Node): Seen {
  const canvas = document.querySelector('canvas')?.getBoundingClientRect() ?? new DOMRect()
  const { x, y } = middle(node)
  const scale = canvas.height / stage.height
  return { x: canvas.left + x * scale, y: canvas.bottom - y * scale, text: textsIn(node).join('') }
}
