import type { Component } from './component.ts'
import { Node } from './node.ts'
import { copy, own, type Type } from './own.ts'

const fields = ['x', 'y', 'lift', 'shift', 'scaleX', 'scaleY', 'angle', 'opacity', 'color', 'active', 'z'] as const

/**
 * A copy of a live node with all that is in it: the same components, made anew from their props, and the current look.
 * Fields and listeners that code added start fresh. A node of a class of its own builds its inside itself.
 */
export function clone(node: Node): Node {
  const built: (readonly [Node, Node])[] = []
  const twin = plant(node, built)
  for (const [made, of] of built) {
    for (const component of of.components) furnish(made, component)
  }
  return twin
}

/** Children come before their parents in `built`. */
function plant(node: Node, built: (readonly [Node, Node])[]): Node {
  const made = new (node.constructor as new () => Node)()
  made.name = node.name
  for (const key of fields) Object.assign(made, { [key]: node[key] })
  made.anchor(node.anchorX, node.anchorY)
  if (node.constructor !== Node) return made
  made.resize(node.width, node.height)
  made[own].origin = node[own].origin
  for (const child of node.children) made.add(plant(child, built))
  built.push([made, node])
  return made
}

function furnish(node: Node, of: Component): void {
  const made = node.use(of.constructor as Type, of[own].props)
  made[copy]?.(of)
  made.enabled = of.enabled
}
