import type { Component } from './component.ts'
import type { Node } from './node.ts'

/** Key of what the engine and the renderer keep on nodes and components, out of the way of the game's own members. */
export const own: unique symbol = Symbol('engine')

/** What changed on a node since the renderer last looked; flags of `NodeState.changes`. */
export const Change = {
  /** position, lift, shift, scale, angle */
  place: 1,
  /** opacity, colour, active */
  look: 2,
  /** size, anchor */
  box: 4,
  /** list or order of the children */
  children: 8,
  /** what a drawing component shows */
  content: 16,
  /** destroyed: the renderer gives back what it made */
  gone: 32,
} as const

export interface NodeState {
  /** Active, with all of its ancestors, on the stage. */
  live: boolean
  changes: number
  /** The renderer's own object for this node. */
  peer: unknown
  /** Brings a size up to date that waits to be worked out (text, layout). */
  pendingLayout: (() => void) | undefined
  /** Says whether touches get through to the subtree at this local point (masks). */
  lets: ((x: number, y: number) => boolean) | undefined
  /** Tells the layout on this node that its own box changed, or the room or the scale of a child. */
  arrange: ((what: 'room' | 'scale') => void) | undefined
  /** Tells the widget on this node that its own box or its parent's changed. */
  pin: (() => void) | undefined
  /** The id of the prefab whose root this is. */
  origin: string | undefined
}

export interface ComponentState {
  loaded: boolean
  on: boolean
  started: boolean
  /** What was logged of it, so that a fault is named once and not sixty times a second. */
  faults: Set<string> | undefined
  /** The props that the prefab or the code gave when it was made: a copy is made from them anew. */
  props: object | undefined
  /** What ends with it. */
  ends: (() => void)[] | undefined
}

/** The node on which a component is being made: fields of the component may look around it at once. */
export const making: { node: Node | undefined } = { node: undefined }

/** Nodes that changed since the last drawn frame. Filled only while a renderer looks. */
export const changed: { watched: boolean; nodes: Node[] } = { watched: false, nodes: [] }

/** Nodes whose size waits to be worked out. */
const unsettled = new Set<Node>()

export function change(node: Node, flag: number): void {
  // what was made before the renderer came is read as a whole
  if (!changed.watched) return
  const state = node[own]
  if (state.changes === 0) changed.nodes.push(node)
  state.changes |= flag
}

/** The box of a node changed: what stands around it and in it follows. */
export function reshaped(node: Node): void {
  node[own].arrange?.('room')
  node.parent?.[own].arrange?.('room')
  node[own].pin?.()
  for (const child of node.children) child[own].pin?.()
}

/** Works `work` out before the next drawn frame, or as soon as somebody reads the node's size. */
export function settleLater(node: Node, work: () => void): void {
  node[own].pendingLayout = work
  unsettled.add(node)
  node.parent?.[own].arrange?.('room')
}

export function layOutNow(node: Node): void {
  const work = node[own].pendingLayout
  if (!work) return
  node[own].pendingLayout = undefined
  unsettled.delete(node)
  work()
}

/** Works out all waiting sizes; one may raise the next, so it goes on until it is quiet. */
export function settleAll(): void {
  for (let round = 0; unsettled.size && round < 50; round++) {
    for (const node of [...unsettled]) {
      unsettled.delete(node)
      layOutNow(node)
    }
  }
}

export type Type<T extends Component = Component> = new () => T

/** The fields of a component that a prefab may set: its own, without methods and without what every component has. */
export type PropsOf<T> = {
  [K in keyof T as K extends keyof Component ? never : T[K] extends (...values: never[]) => unknown ? never : K]?: T[K]
}

/** Key of the method by which a copy takes over the look of the component that it is made from. */
export const copy: unique symbol = Symbol('copy')

export function copyFields<T>(to: T, from: T, keys: readonly (keyof T)[]): void {
  for (const key of keys) to[key] = from[key]
}
