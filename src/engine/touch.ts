import { meantBy } from './fingertip.ts'
import { inRect, type Point, untransform } from './geometry.ts'
import { lineage } from './lineage.ts'
import type { Node, NodeEvents } from './node.ts'
import { own } from './own.ts'

export type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel'
const touchTypes: readonly TouchType[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel']

/** One finger, or the mouse, from press to lift. Points are in world space. */
export class TouchInfo implements Point {
  readonly id: number
  readonly startX: number
  readonly startY: number
  x: number
  y: number
  /** Way since the last event. */
  dx = 0
  dy = 0
  /** The node that was touched. */
  target: Node
  /** The node whose listeners are being called. */
  currentTarget: Node
  #stopped = false

  constructor(id: number, target: Node, x: number, y: number) {
    this.id = id
    this.target = target
    this.currentTarget = target
    this.x = this.startX = x
    this.y = this.startY = y
  }

  /** No further node hears this event. */
  stop(): void {
    this.#stopped = true
  }

  get stopped(): boolean {
    return this.#stopped
  }

  /** Brings the event, as it is, to another node and those around it. */
  sendTo(node: Node, type: TouchType): void {
    const { target, currentTarget } = this
    this.target = node
    this.send(type)
    this.target = target
    this.currentTarget = currentTarget
  }

  /** What scrolls takes the finger over: the touched node and those between hear a cancel, the rest comes here. */
  take(node: Node): void {
    const from = this.target
    if (from === node) return
    for (let at: Node | undefined = from; at && at !== node; at = at.parent) {
      this.currentTarget = at
      at.deliver('touchcancel', [this], false)
    }
    this.target = node
    this.currentTarget = node
  }

  /** Down from the root to the target, then up again. */
  send(type: TouchType): void {
    this.#stopped = false
    deliver(this.target, type, [this])
  }
}

export class WheelInfo implements Point {
  readonly x: number
  readonly y: number
  /** Positive: the content should move up. */
  readonly amount: number
  stopped = false
  currentTarget: Node | undefined

  constructor(x: number, y: number, amount: number) {
    this.x = x
    this.y = y
    this.amount = amount
  }

  stop(): void {
    this.stopped = true
  }
}

export interface KeyInfo {
  /** "a", "Enter", "ArrowLeft"... */
  readonly key: string
}

function deliver<K extends TouchType | 'wheel'>(target: Node, type: K, values: NodeEvents[K]): void {
  const way = lineage(target)
  const [info] = values
  const call = (node: Node, capture: boolean) => {
    info.currentTarget = node
    if (node.valid) node.deliver(type, values, capture)
    return !info.stopped
  }
  for (const node of way.toReversed()) if (!call(node, true)) return
  for (const node of way) if (!call(node, false)) return
}

/** The front-most node under a point, given in the space of `node`'s parent, that is wanted. */
function pick(node: Node, x: number, y: number, wanted: (node: Node) => boolean): Node | undefined {
  if (!node[own].live) return undefined
  const local = untransform(node.matrix, x, y)
  if (!local || node[own].lets?.(local.x, local.y) === false) return undefined
  const { drawOrder } = node
  for (let i = drawOrder.length - 1; i >= 0; i--) {
    const child = drawOrder[i]
    const found = child && pick(child, local.x, local.y, wanted)
    if (found) return found
  }
  return wanted(node) && inRect(node.box, local.x, local.y) ? node : undefined
}

const hearsTouch = (node: Node) => touchTypes.some(type => node.hears(type))

/** A finger beside a button that has moved further drags what it came down on. */
const DRAG_DISTANCE = 20

interface Finger {
  readonly touch: TouchInfo
  /** Where it came down, and the point on a button beside that which it is taken to mean. */
  readonly pressed: Point
  readonly meant: Point
}

/** Turns what the machine says of fingers, mouse and keys into events on nodes. */
export class Touches {
  readonly #root: Node
  readonly #fingers = new Map<number, Finger>()

  constructor(root: Node) {
    this.#root = root
  }

  press(id: number, x: number, y: number, isFingertip = false): void {
    this.cancel(id)
    const pressed = { x, y }
    this.#begin(id, pressed, isFingertip ? meantBy(pressed, point => this.at(point.x, point.y)) : pressed)
  }

  #begin(id: number, pressed: Point, meant: Point): void {
    const target = this.at(meant.x, meant.y)
    if (!target) return
    const touch = new TouchInfo(id, target, meant.x, meant.y)
    this.#fingers.set(id, { touch, pressed, meant })
    touch.send('touchstart')
  }

  move(id: number, x: number, y: number): void {
    this.#giveBackDrag(id, x, y)
    const touch = this.#follow(id, x, y)
    if (touch && (touch.dx || touch.dy)) touch.send('touchmove')
  }

  /** An end where the finger lifts inside the touched node, a cancel elsewhere. */
  lift(id: number, x: number, y: number): void {
    const touch = this.#follow(id, x, y)
    if (!touch) return
    this.#fingers.delete(id)
    const local = touch.target.toLocal(touch)
    touch.send(inRect(touch.target.box, local.x, local.y) ? 'touchend' : 'touchcancel')
  }

  cancel(id: number): void {
    const touch = this.#fingers.get(id)?.touch
    this.#fingers.delete(id)
    if (touch?.target[own].live) touch.send('touchcancel')
  }

  cancelAll(): void {
    for (const id of [...this.#fingers.keys()]) this.cancel(id)
  }

  wheel(x: number, y: number, amount: number): void {
    const target = pick(this.#root, x, y, node => node.hears('wheel') || hearsTouch(node))
    if (target) deliver(target, 'wheel', [new WheelInfo(x, y, amount)])
  }

  /** The node that a finger at this point would touch. */
  at(x: number, y: number): Node | undefined {
    return pick(this.#root, x, y, hearsTouch)
  }

  /** A button beside the finger is only tapped: what the finger drags is the map or the list that it came down on. */
  #giveBackDrag(id: number, x: number, y: number): void {
    const finger = this.#fingers.get(id)
    if (!finger || finger.meant === finger.pressed || finger.touch.target.hears('touchmove')) return
    const { pressed } = finger
    if (Math.hypot(x - pressed.x, y - pressed.y) <= DRAG_DISTANCE) return
    this.cancel(id)
    this.#begin(id, pressed, pressed)
  }

  #follow(id: number, fingerX: number, fingerY: number): TouchInfo | undefined {
    const finger = this.#fingers.get(id)
    if (!finger) return undefined
    const { touch, pressed, meant } = finger
    const x = fingerX + meant.x - pressed.x
    const y = fingerY + meant.y - pressed.y
    if (!touch.target[own].live) {
      this.#fingers.delete(id)
      return undefined
    }
    touch.dx = x - touch.x
    touch.dy = y - touch.y
    touch.x = x
    touch.y = y
    return touch
  }
}

/** A touch event made by code, in the middle of the node; `before` may mark it. */
export function sendTouch(node: Node, type: TouchType = 'touchend', before?: (touch: TouchInfo) => void): void {
  const { x, y, width, height } = node.box
  const middle = node.toWorld(x + width / 2, y + height / 2)
  const touch = new TouchInfo(-1, node, middle.x, middle.y)
  before?.(touch)
  touch.send(type)
}
