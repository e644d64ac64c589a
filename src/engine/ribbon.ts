import { settleLater } from './own.ts'
import { Sprite } from './sprite.ts'

/**
 * A picture on a band that is drawn anew each frame. Its points lie in world space, wherever the node stands: pairs of a
 * left and a right one, from the picture's lower end to its upper.
 */
export class Ribbon extends Sprite {
  /** x and y of each point. */
  points: Float32Array = new Float32Array(0)
  /** Of each pair, from 0 to 1. */
  opacities: Float32Array = new Float32Array(0)

  constructor() {
    super()
    this.natural = false
  }

  /** Sets the points, once everything else has moved in a frame. */
  onFlushed?(): void

  override update(): void {
    settleLater(this.node, () => {
      this.onFlushed?.()
      this.redraw()
    })
  }
}
