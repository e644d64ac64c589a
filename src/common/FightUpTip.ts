import { Label, Node, Skeleton, Sprite, stopTweens, tween } from '#engine'

/** Counts up in at most so many steps, a hundredth of a second each. */
const STEPS = 50
const STEP_TIME = 0.01

/** The combat power counts up to its new value, with the gain beside it. */
export class FightUpTip extends Node {
  readonly #power: Label
  readonly #gain: Label
  readonly #flash: Skeleton

  constructor() {
    super('FightUpTip')
    this.resize(380, 50)
    this.use(Sprite, { natural: false, mode: 'sliced', src: 'ui/main#dk_zhanli_zhanli' })
    this.#power = this.#number('#ffe9a8', 34)
    this.#power.node.place(-65, -8)
    this.#gain = this.#number('#8fe07a', 26)
    this.#gain.node.y = -8
    this.#flash = this.add(new Node('zhanli')).use(Skeleton, { src: 'effect/zhanli' })
  }

  #number(color: string, size: number): Label {
    const node = this.add(new Node('number'))
    node.anchor(0, 0.5)
    node.color = color
    return node.use(Label, { size, bold: true, outline: '#3a2418', outlineWidth: 4 })
  }

  show(before: number, gain: number): void {
    const step = Math.max(1, Math.floor(gain / STEPS))
    const steps = Math.ceil(gain / step)
    stopTweens(this)
    this.#gain.text = `+${gain}`
    this.#write(before)
    this.#flash.node.active = false
    this.active = true
    this.opacity = 255
    this.scale = 0
    tween<Node>(this)
      .to(0.1, { scale: 1 })
      .call(() => {
        this.#flash.node.active = true
        this.#flash.setAnimation(0, 'animation')
      })
      .custom(steps * STEP_TIME, () => share => this.#write(before + Math.min(gain, step * Math.round(steps * share))))
      .delay(0.5)
      .to(0.1, { opacity: 0 })
      .call(() => {
        this.active = false
      })
      .start()
  }

  #write(power: number): void {
    this.#power.text = power
    this.#gain.node.x = this.#power.node.x + this.#power.node.width + 5
  }
}
