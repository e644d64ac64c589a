import { Component, stage } from '#engine'

declare module '../engine/node.ts' {
  interface NodeEvents {
    /** On the stage's root, because the event bus is emptied at a return to login: the screen has another size. */
    CanvasResize: []
  }
}

/** Tells everybody when its node changes its size, once in a frame. */
export class BackgroundAdapter extends Component {
  override onLoad(): void {
    this.#listen()
  }

  readonly #listen = (): void => {
    this.node.once('size', this.#announceResize, this)
  }

  #announceResize(): void {
    stage.root.emit('CanvasResize')
    this.scheduleOnce(this.#listen)
  }

  override onDestroy(): void {
    this.node.off('size', this.#announceResize, this)
  }
}
