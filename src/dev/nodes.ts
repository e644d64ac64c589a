import { EditBox, inRect, Label, type Node, type Point, RichText, stage } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'

/** Where a path starts, and the rest of it: at the scene's root, or at an open window as in "prefab/tips/Alert:panel". */
export function startOf(path: string): [start: Node | undefined, rest: string] {
  const [id = '', rest] = path.split(':')
  return rest === undefined ? [stage.root, path] : [UIMgr.allModuleInstance[id]?.node, rest]
}

export function nodeAt(path: string): Node {
  const [start, rest] = startOf(path)
  if (!start) throw new Error(`${path.split(':')[0]} is not open`)
  return start.need(rest)
}

export function textOf(node: Node): string | undefined {
  return node.get(Label)?.text ?? node.get(RichText)?.plain ?? node.get(EditBox)?.text
}

/** All texts that can be seen, in drawing order. */
export function textsIn(from: Node): string[] {
  if (!from.activeInTree || from.opacity === 0) return []
  const own = textOf(from)
  return [...(own ? [own] : []), ...from.drawOrder.flatMap(textsIn)]
}

/** The first child that shows exactly this text, itself or in a node below it. */
export function childShowing(parent: Node, text: string): Node | undefined {
  return parent.children.find(child => textsIn(child).includes(text))
}

/** The node at a path as a sample writes it, whose steps may also be places and texts: see `reads` there. */
export function seenAt(root: Node, path: string): Node {
  const steps = path.match(/"[^"]+"|[^/]+/g) ?? []
  return steps.reduce((parent, step) => {
    const child = step.startsWith('"')
      ? childShowing(parent, step.slice(1, -1))
      : parent.children.filter(({ active }) => active)[Number(step)]
    return child ?? parent.need(step)
  }, root)
}

export function middle(node: Node): Point {
  const { x, y, width, height } = node.box
  return node.toWorld(x + width / 2, y + height / 2)
}

export const isOnScreen = ({ x, y }: Point): boolean =>
  inRect({ x: 0, y: 0, width: stage.width, height: stage.height }, x, y)

/** The node, if a finger on its middle gets through to it or to something in it. */
export function reachable(at: string | Node): Node {
  const node = typeof at === 'string' ? nodeAt(at) : at
  if (!node.activeInTree) throw new Error(`${node} can't be seen`)
  const point = middle(node)
  if (!isOnScreen(point)) throw new Error(`${node} is outside the screen`)
  const touched = stage.touches.at(point.x, point.y)
  for (let up = touched; up; up = up.parent) if (up === node) return node
  throw new Error(touched ? `${touched} lies over ${node}` : `${node} does not hear touches`)
}
