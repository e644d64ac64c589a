import { Component, stage } from '#engine'
import { screenEdge } from '#utils/screenEdges.ts'

/** Keeps its node at a distance from the left edge, or the margin for a notch, also when a browser's window changes. */
export class AtScreenEdge extends Component {
  distance = 0

  override onEnable(): void {
    this.place()
    stage.canvas.on('size', this.place, this)
  }

  override onDisable(): void {
    stage.canvas.off('size', this.place, this)
  }

  private place(): void {
    this.node.x = this.distance - screenEdge()
  }
}
