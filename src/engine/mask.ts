import { Component } from './component.ts'
import { inRect } from './geometry.ts'
import { Change, change, own } from './own.ts'

export type MaskShape = 'rect' | 'ellipse'

/** Shows its node's subtree only within the node's box, and lets touches through only there. */
export class Mask extends Component {
  #shape: MaskShape = 'rect'

  get shape(): MaskShape {
    return this.#shape
  }

  set shape(shape: MaskShape) {
    this.#shape = shape
    change(this.node, Change.content)
  }

  constructor() {
    super()
    this.node[own].lets = (x, y) => !this.enabled || this.covers(x, y)
  }

  /** Whether a point of the node's space lies in the shape. */
  covers(x: number, y: number): boolean {
    const box = this.node.box
    if (this.#shape === 'rect') return inRect(box, x, y)
    const dx = (x - box.x - box.width / 2) / (box.width / 2)
    const dy = (y - box.y - box.height / 2) / (box.height / 2)
    return dx * dx + dy * dy <= 1
  }

  override onEnable(): void {
    change(this.node, Change.content)
  }

  override onDisable(): void {
    change(this.node, Change.content)
  }
}
