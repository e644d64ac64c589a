import { type Node, type Point, stage } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { isOnScreen, middle, startOf, textsIn } from '#src/dev/nodes.ts'
import { lineage } from '#src/engine/lineage.ts'

// What the player sees. Nothing here touches the game or lets time pass.

/** A path as `client.node` takes it, or a look for a node that may not be there yet. */
export type Target = string | (() => Node | undefined)

export const MAIN_SCREEN = 'Canvas/MainUI'
export const main = (path: string) => `${MAIN_SCREEN}/${path}`

/** The node, if it is on show. */
export function seen(target: Target): Node | undefined {
  const [start, path] = typeof target === 'string' ? startOf(target) : [target(), '']
  const node = start?.find(path)
  return node?.activeInTree ? node : undefined
}

/** The cells of a list that are on show, in reading order. */
export function cellsOf(list: string): Node[] {
  const cells = seen(`${list}/view/content`)?.children.filter(cell => cell.active) ?? []
  return cells.sort((a, b) => b.y - a.y || a.x - b.x)
}

/** The first cell of a list that shows this node, or that node itself. */
export const firstIn =
  (list: string, path = ''): Target =>
  () =>
    cellsOf(list)
      .map(cell => cell.find(path))
      .find(node => node?.activeInTree)

export const descendants = (node: Node): Node[] => (node.active ? [node, ...node.children.flatMap(descendants)] : [])

export const touchedAt = ({ x, y }: Point) => stage.touches.at(x, y)

/** Whether a finger on its middle gets through to it. */
export function isInReach(node: Node | undefined): boolean {
  return !!node?.activeInTree && isOnScreen(middle(node)) && lineage(touchedAt(middle(node))).includes(node)
}

/** All that a finger can reach in a node. */
export function controlsIn(root: Node): Node[] {
  return descendants(root).filter(node => (node.hears('touchend') || node.hears('touchstart')) && isInReach(node))
}

export interface Window {
  id: string
  node: Node
}

/** From the front to the back. */
export function openWindows(): Window[] {
  const windows = Object.entries(UIMgr.allModuleInstance).flatMap(([id, window]) =>
    window?.isShow && window.node.activeInTree ? { id, node: window.node } : [],
  )
  const places = (node: Node) => lineage(node).map(one => one.parent?.drawOrder.indexOf(one) ?? 0)
  const order = ({ node }: Window) => String.fromCharCode(...places(node).reverse())
  return windows.sort((a, b) => (order(a) < order(b) ? 1 : -1))
}

export const windowOf = (node: Node | undefined) => openWindows().find(window => lineage(node).includes(window.node))

export const pathOf = (node: Node) =>
  lineage(node)
    .map(({ name }) => name)
    .reverse()
    .join('/')

/** For the message of a player who is stuck. */
export function describeScreen(): string {
  return [
    `Windows: ${openWindows().map(({ id }) => id)}`,
    `Texts: ${textsIn(openWindows()[0]?.node ?? stage.root).join(' ')}`,
    `In reach: ${[...new Set(controlsIn(stage.root).map(node => pathOf(node).replace('/Canvas/MainUI/', '')))].join(' ')}`,
  ].join('\n')
}
