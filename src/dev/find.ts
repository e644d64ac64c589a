import { type Node, type Point, stage } from '#engine'
import type { Lead, Seen } from './contract.ts'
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

/** Where story and tutorial lead the player's finger next, and whether the tutorial is over. */
export async function lead(): Promise<Lead> {
  const { isTutorialOver, ledTo } = await import('./follow.ts')
  const point = ledTo()
  return { at: point && onPage(point), isOver: isTutorialOver() }
}

function onPage({ x, y }: Point): Point {
  const canvas = document.querySelector('canvas')?.getBoundingClientRect() ?? new DOMRect()
  const scale = canvas.height / stage.height
  return { x: canvas.left + x * scale, y: canvas.bottom - y * scale }
}

function seen(node: Node): Seen {
  return { ...onPage(middle(node)), text: textsIn(node).join('') }
}
