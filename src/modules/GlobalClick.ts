import { Node, Skeleton, type TouchInfo } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'

const TAP = 'uiEft_dianji'

/** Answers every touch on the screen with a short light. There is one for the whole run. */
export class GlobalClick {
  readonly #canvas: Node
  readonly #light = new Node('GlobalClick')
  readonly #figure = this.#light.use(Skeleton)

  constructor(canvas: Node) {
    this.#canvas = canvas
    this.#light.active = false
    this.#light.z = 999
    this.#figure.setCompleteListener(() => {
      this.#light.active = false
    })
    ResMgr.loadSpine(`effect/${TAP}`, this.#figure)
    canvas.on('touchstart', this.#start, this, { capture: true })
  }

  #start(touch: TouchInfo): void {
    const { x, y } = this.#canvas.toLocal(touch)
    this.#canvas.add(this.#light)
    this.#light.place(x, y)
    this.#light.active = true
    this.#figure.setAnimation(0, TAP)
    if (touch.target === this.#canvas) touch.stop()
  }
}
