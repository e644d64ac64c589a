import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'

declare module '#types' {
  interface Events {
    /** The visible part of the scene has another size. */
    CanvasResize: []
  }
}

/** Tells everybody when its node changes its size, once in a frame. */
export class BackgroundAdapter extends Component {
  override onLoad(): void {
    this.#listen()
  }

  readonly #listen = (): void => {
    this.node.once('size', this.#tell, this)
  }

  #tell(): void {
    MsgMgr.emit('CanvasResize')
    this.scheduleOnce(this.#listen)
  }

  override onDestroy(): void {
    this.node.off('size', this.#tell, this)
  }
}
