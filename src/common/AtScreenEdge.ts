import { Component, stage } from '#engine'
import { Global } from '#src/Global.ts'
import { screenEdge } from '#utils/screenEdges.ts'

/** Keeps its node at a distance from the left edge, or the margin for a notch, also when a browser's window changes. */
export class AtScreenEdge extends Component {
  distance = 0
  /** On long screens the window itself places the node. */
  plainOnly = false

  override onEnable(): void {
    this.place()
    stage.canvas.on('size', this.place, this)
  }

  override onDisable(): void {
    stage.canvas.off('size', this.place, this)
  }

  private place(): void {
    if (!this.plainOnly || !Global.isLong) this.node.x = this.distance - screenEdge()
  }
}
