import { Component, type Node, type TouchInfo } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'

/** Tells a long press on its node from a tap: `node.use(LongPress, { seconds: 0.2, onPress, onTap })`. */
export class LongPress extends Component {
  /** How long the finger has to stay. */
  seconds = 0.5
  onPress: (() => void) | undefined
  /** The finger was lifted on the node before that. */
  onTap: ((touch: TouchInfo) => void) | undefined
  #wasLong = false

  constructor() {
    super()
    this.node.on('touchstart', this.#begin, this)
    this.node.on('touchend', this.#end, this)
    this.node.on('touchcancel', this.#reset, this)
  }

  override onDisable(): void {
    this.#reset()
  }

  #begin(): void {
    this.#reset()
    this.scheduleOnce(() => {
      this.#wasLong = true
      this.onPress?.()
    }, this.seconds)
  }

  #end(touch: TouchInfo): void {
    const isTap = !this.#wasLong
    this.#reset()
    if (isTap) this.onTap?.(touch)
  }

  #reset(): void {
    this.unschedule()
    this.#wasLong = false
  }
}

/** A button that acts when it is pressed, and again after each success for as long as it is held. */
export class Hold {
  held = false
  readonly #button: Node
  readonly #step: () => void
  #timer = 0

  constructor(button: Node, step: () => void) {
    this.#button = button
    this.#step = step
    button.on('touchstart', this.press, this)
    button.on('touchend', this.#lift, this)
    button.on('touchcancel', this.release, this)
  }

  press(): void {
    this.release()
    this.held = true
    this.#step()
  }

  release(): void {
    this.held = false
    TickerMgr.clearTimeout(this.#timer)
  }

  /** To be called when a step has succeeded: the next one follows after so many seconds of game time. */
  repeat(seconds = 0.15): void {
    // a hidden button hears nothing of its finger any more
    if (!this.held || !this.#button.activeInTree) return
    this.#timer = TickerMgr.setTimeout(seconds, () => {
      if (this.#button.parent?.activeInTree) this.#step()
    })
  }

  #lift(touch: TouchInfo): void {
    // a touch end that code sends stands for the whole tap
    if (touch.id < 0 && !this.held) this.press()
    this.release()
  }
}
