import { type Node, type Point, Ribbon } from '#engine'

/** Where the trail's head was in one frame, and the direction from there to the frame before. */
interface Joint extends Point {
  readonly cos: number
  readonly sin: number
}

/**
 * A ribbon behind a node that moves: it lies along the places of the last `length` frames, narrows and fades from its
 * head to its tail, and shows the picture of `src`. It begins anew whenever it is switched on.
 */
export class MotionTrail extends Ribbon {
  /** It stays behind in the world; else it moves along with what the node is in. */
  isWorldXY = true
  /** Place of the head, from the node's own. */
  offset: Point = { x: 0, y: 0 }
  /** Frames that it reaches back. */
  length = 20
  headWidth = 100
  tailWidth = 0
  /** From 0 to 255. */
  headOpacity = 255
  tailOpacity = 0
  /** From the head on. */
  #joints: readonly Joint[] = []

  get isActive(): boolean {
    return this.enabled
  }

  set isActive(active: boolean) {
    this.enabled = active
  }

  override onEnable(): void {
    this.resetPos()
  }

  /** Draws the trail in to where the node is. */
  resetPos(): void {
    this.#joints = []
  }

  override onFlushed(): void {
    if (!this.frame || this.length < 2) return
    this.#joints = [this.#head(), ...this.#joints].slice(0, this.length)
    this.#lay()
  }

  #head(): Joint {
    const { node, offset, isWorldXY } = this
    const base = isWorldXY ? node.toWorld() : node
    const size = isWorldXY ? sizeOf(node) : { x: node.scaleX, y: node.scaleY }
    const x = base.x + offset.x * size.x
    const y = base.y + offset.y * size.y
    const [before = { x, y, cos: 1, sin: 0 }] = this.#joints
    const way = Math.hypot(before.x - x, before.y - y)
    return way ? { x, y, cos: (before.x - x) / way, sin: (before.y - y) / way } : { ...before }
  }

  /** Lays the ribbon along the joints. Where the node stood still there is nothing to lay, and what is over lies at the tail. */
  #lay(): void {
    const last = this.length - 1
    const size = sizeOf(this.node)
    const points: number[] = []
    const joints = this.#joints
    for (const [k, { x, y, cos, sin }] of joints.entries()) {
      const next = joints[k + 1]
      if (next && next.x === x && next.y === y) continue
      const share = next ? k / last : 1
      const half = (this.headWidth + (this.tailWidth - this.headWidth) * share) / 2
      // the tail goes on in the direction of the joint before it
      const way = next ? { cos, sin } : (joints[k - 1] ?? { cos, sin })
      const at = this.#toWorld(x, y)
      const aside = { x: half * size.x * way.sin, y: half * size.y * way.cos }
      points.push(at.x + aside.x, at.y - aside.y, at.x - aside.x, at.y + aside.y)
    }
    while (points.length < this.length * 4) points.push(...points.slice(-4))
    this.points = Float32Array.from(points)
    const fade = (this.tailOpacity - this.headOpacity) / last
    this.opacities = Float32Array.from({ length: this.length }, (_, k) => (this.headOpacity + fade * k) / 255)
  }

  #toWorld(x: number, y: number): Point {
    const { node } = this
    if (this.isWorldXY || !node.parent) return { x, y }
    return node.parent.toWorld(x, y)
  }
}

/** The scales of a node and of all that it is in. */
function sizeOf(node: Node): Point {
  const size = { x: 1, y: 1 }
  for (let at: Node | undefined = node; at; at = at.parent) {
    size.x *= at.scaleX
    size.y *= at.scaleY
  }
  return size
}
