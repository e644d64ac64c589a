import { Component, stage, Widget } from '#engine'

/** Keeps the sides of its node clear of notches. What is in the node stays where it is on the screen. */
export class GameSafeArea extends Component {
  override onEnable(): void {
    stage.canvas.on('size', this.updateArea, this)
    this.updateArea()
  }

  override onDisable(): void {
    stage.canvas.off('size', this.updateArea, this)
  }

  updateArea(): void {
    const { node } = this
    const widget = node.get(Widget)
    if (!widget) return
    widget.align()
    const { x, y, anchorX, anchorY } = node
    const { left, right } = stage.notches
    Object.assign(widget, { left, right, top: widget.top ?? 0, bottom: widget.bottom ?? 0 })
    node.anchor(anchorX - (node.x - x) / node.width, anchorY - (node.y - y) / node.height)
  }
}
