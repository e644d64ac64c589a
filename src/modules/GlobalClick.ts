import { Node, Particles, Skeleton, type TouchInfo } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'

const TAP = 'uiEft_dianji'
const TRAIL = 'effect/shubiao'
const FRONT = 999
/** A finger that has moved further draws a trail. */
const DRAG_DISTANCE = 10

/** Answers every touch on the screen with a short light, and every drag with sparks. There is one for the whole run. */
export class GlobalClick {
  readonly #canvas: Node
  readonly #light = new Node('GlobalClick')
  readonly #figure = this.#light.use(Skeleton)
  /** Made at the first touch. */
  #trail: Node | undefined

  constructor(canvas: Node) {
    this.#canvas = canvas
    this.GlobalClickEff()
    this.#light.active = false
    this.#light.z = FRONT
    this.#figure.setCompleteListener(() => this.effCmp())
    ResMgr.loadSpine(`effect/${TAP}`, this.#figure)
  }

  /** Hears each touch before the control that it is meant for; one that meets no control ends here. */
  GlobalClickEff(): void {
    const handlers = [
      ['touchstart', this.#start],
      ['touchmove', this.#move],
      ['touchend', this.#end],
      ['touchcancel', this.#end],
    ] as const
    for (const [type, handler] of handlers) {
      const hear = (touch: TouchInfo) => {
        handler.call(this, touch)
        if (touch.target === this.#canvas) touch.stop()
      }
      this.#canvas.on(type, hear, this, { capture: true })
    }
  }

  effCmp(): void {
    this.#light.active = false
  }

  #start(touch: TouchInfo): void {
    this.#canvas.add(this.#light)
    this.#follow(this.#light, touch)
    this.#figure.setAnimation(0, TAP)
    if (this.#trail) return
    this.#trail = this.#canvas.add(new Node('shubiao'))
    this.#trail.active = false
    this.#trail.z = FRONT
    this.#trail.use(Particles, { src: TRAIL })
  }

  /** Particles begin anew whenever their node shows again. */
  #move(touch: TouchInfo): void {
    const distance = Math.hypot(touch.x - touch.startX, touch.y - touch.startY)
    if (this.#trail && distance > DRAG_DISTANCE) this.#follow(this.#trail, touch)
  }

  #end(): void {
    if (this.#trail) this.#trail.active = false
  }

  #follow(effect: Node, touch: TouchInfo): void {
    const { x, y } = this.#canvas.toLocal(touch)
    effect.place(x, y)
    effect.active = true
  }
}
