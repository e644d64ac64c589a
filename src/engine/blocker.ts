import { Component } from './component.ts'

/** Takes the touches within its node, so that nothing behind it hears them. */
export class Blocker extends Component {
  override onEnable(): void {
    this.node.on('touchstart', this.#take, this, { capture: true })
  }

  override onDisable(): void {
    this.node.off('touchstart', this.#take, this)
  }

  /** To be listening is enough: a finger finds the front-most node that does. Captured, since a tap has no effect here. */
  #take(): void {}
}
