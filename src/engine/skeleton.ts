import { Drawing } from './drawing.ts'
import type { SpriteFrame } from './frame.ts'
import type { Matrix } from './geometry.ts'
import type { SpineData } from './spinedata.ts'

/** One picture of a figure as it stands now. Changed in place from frame to frame: read it, never keep its values. */
export interface SlotPose {
  /** `undefined`: nothing shows. */
  readonly frame: SpriteFrame | undefined
  /** Maps the picture's space (origin at its centre, y upwards, `frame.width` x `frame.height`) to the node's. */
  readonly matrix: Readonly<Matrix>
  /** 0 to 1, beside the node's own. */
  readonly opacity: number
  /** 0xrrggbb, beside the node's own colour, which tints all slots. */
  readonly tint: number
  readonly additive: boolean
}

/** A jointed figure that plays named animations. */
export class Skeleton extends Drawing {
  #data: SpineData | undefined

  /**
   * From back to front; reading it brings the poses up to date. The list is another one only after the figure or its
   * order changed, so that its identity tells whether the pictures have to be sorted anew.
   */
  get slots(): readonly SlotPose[] {
    return []
  }

  /** Share to which `flashColor` covers the figure, for hits and highlights. */
  flash = 0
  flashColor = '#ffffff'

  get data(): SpineData | undefined {
    return this.#data
  }

  set data(data: SpineData | undefined) {
    this.#data = data
    this.redraw()
  }

  /** For loads that somebody else runs: the data may be set only while `current` still answers true. */
  claim(): () => boolean {
    return () => this.node.valid
  }
}
