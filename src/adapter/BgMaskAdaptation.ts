import { Component, stage } from '#engine'

/** So much larger than the screen: the node may move or shrink a little without showing an edge. */
const MARGIN = 1000

/** Makes its node cover the whole screen. */
export class BgMaskAdaptation extends Component {
  override start(): void {
    stage.root.on('CanvasResize', this.#fit, this)
    this.#fit()
  }

  #fit(): void {
    this.node.resize(stage.width + MARGIN, stage.height + MARGIN)
  }

  override onDestroy(): void {
    stage.root.off('CanvasResize', this.#fit, this)
  }
}
