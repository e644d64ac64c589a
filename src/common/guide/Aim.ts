import type { Node, Point } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import type { GuideTarget } from '#managers/guide/steps.ts'
import { SkillIcon } from '../SkillIcon.ts'

/** The node that a target is seen by. */
export const nodeOf = (target: GuideTarget): Node => (target instanceof SkillIcon ? target.icon : target)

/** Where a node is, in the space of `layer`. Scales do not count: a window may still be growing to its size. */
export const spotOf = (node: Node, layer: Node): Point => layer.toLocal(Tool.convertToWorld(node))

/** Keeps an eye on what a step points at. */
export class Aim {
  readonly target: GuideTarget
  readonly layer: Node
  /** What the player sees of it. */
  readonly node: Node
  spot: Point
  #seen = false

  constructor(target: GuideTarget, layer: Node, node = nodeOf(target)) {
    this.target = target
    this.layer = layer
    this.node = node
    this.spot = spotOf(nodeOf(target), layer)
  }

  /** Looks again, once a frame. What was never there can't go away. */
  look(): 'gone' | 'moved' | 'same' {
    const node = nodeOf(this.target)
    if (!node.valid || (this.#seen && !node.activeInTree)) return 'gone'
    this.#seen ||= node.activeInTree
    const { x, y } = this.spot
    this.spot = spotOf(node, this.layer)
    return Math.hypot(this.spot.x - x, this.spot.y - y) > 0.5 ? 'moved' : 'same'
  }

  end(): void {}
}
