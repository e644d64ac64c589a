import { Component } from './component.ts'
import { copy, copyFields } from './own.ts'
import { Sprite } from './sprite.ts'
import type { TouchInfo } from './touch.ts'
import { stopTweens, tween } from './tween.ts'

declare module './node.ts' {
  interface NodeEvents {
    /** A button was pressed and let go while it was interactable. */
    click: [button: Button]
  }
}

/**
 * Gives under the finger. A tap on it goes no further than its node; one that is not interactable stands still and lets
 * the touch go on to the nodes around it.
 */
export class Button extends Component {
  /** Called first when a finger comes onto any button, also one that is not interactable. */
  static onPress: (button: Button) => void = () => {}
  /** The same for a finger that is lifted on it. */
  static onRelease: (button: Button) => void = () => {}

  /** Scale while it is pressed. */
  zoom = 0.92
  /** Seconds until it has that scale. */
  time = 0.05
  #interactable = true
  #greys = false
  #pressed = false
  /** Scale without a finger, known while it moves or is pressed. */
  #rest: { readonly x: number; readonly y: number } | undefined
  #factor = 1

  get interactable(): boolean {
    return this.#interactable
  }

  set interactable(interactable: boolean) {
    this.#interactable = interactable
    if (!interactable) this.#press(false)
    this.#paint()
  }

  /** Its picture is grey while it is not interactable. */
  get greys(): boolean {
    return this.#greys
  }

  set greys(greys: boolean) {
    this.#greys = greys
    this.#paint()
  }

  #paint(): void {
    const sprite = this.node.get(Sprite)
    if (sprite && this.#greys) sprite.grey = !this.#interactable
  }

  override onEnable(): void {
    this.node.on('touchstart', this.#start, this)
    this.node.on('touchend', this.#end, this)
    this.node.on('touchcancel', this.#cancel, this)
  }

  override onDisable(): void {
    this.node.off('touchstart', this.#start, this)
    this.node.off('touchend', this.#end, this)
    this.node.off('touchcancel', this.#cancel, this)
    this.#pressed = false
    stopTweens(this)
    this.#show(1)
    this.#rest = undefined
  }

  #start(touch: TouchInfo): void {
    Button.onPress(this)
    if (!this.#interactable) return
    touch.stop()
    this.#press(true)
  }

  #end(touch: TouchInfo): void {
    Button.onRelease(this)
    if (!this.#interactable) return
    touch.stop()
    // a touch end that code sends stands for the whole tap
    const clicked = this.#pressed || touch.id < 0
    this.#press(false)
    if (clicked) this.node.emit('click', this)
  }

  #cancel(): void {
    this.#press(false)
  }

  #press(pressed: boolean): void {
    if (pressed === this.#pressed) return
    this.#pressed = pressed
    this.#rest ??= { x: this.node.scaleX, y: this.node.scaleY }
    stopTweens(this)
    const from = this.#factor
    const way = (pressed ? this.zoom : 1) - from
    tween<Button>(this)
      .custom(this.time, () => share => this.#show(from + way * share))
      .call(() => {
        if (!pressed) this.#rest = undefined
      })
      .start()
  }

  #show(factor: number): void {
    const { node } = this
    if (!this.#rest) return
    // a scale that somebody else has set in the meantime is the one to come back to
    if (node.scaleX !== this.#rest.x * this.#factor || node.scaleY !== this.#rest.y * this.#factor)
      this.#rest = { x: node.scaleX, y: node.scaleY }
    this.#factor = factor
    node.scaleX = this.#rest.x * factor
    node.scaleY = this.#rest.y * factor
  }

  override [copy](from: this): void {
    copyFields<Button>(this, from, ['zoom', 'time', 'interactable', 'greys'])
    if (!from.#rest) return
    this.node.scaleX = from.#rest.x
    this.node.scaleY = from.#rest.y
  }
}
