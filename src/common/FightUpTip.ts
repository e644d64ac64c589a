/*
 * Shows the old power, pops up, counts to the new value on a ticker, then fades and goes inactive.
 * Tweens and the ticker hand over to each other, so each new phase that could collide with them
 * stops both first. The number on show is also the state from which the next step is counted.
 */
import { sizes, text } from '#art/style.ts'
import { Label, Node, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { SpriteNumber } from './SpriteNumber.ts'

/** Counts up in about so many steps, a hundredth of a second each. */
const STEPS = 50
const STEP_TIME = 0.01

const DIGITS = '0123456789'

/** The combat power counts up to its new value, with the gain beside it. One is made and shown again and again. */
export class FightUpTip extends Node {
  readonly #ground = this.add(new Node('bg')).use(Sprite, { src: 'ui/main#dk_zhanli_zhanli' })
  readonly #power = this.#number('wz_zhanli_', DIGITS, 24)
  readonly #gain = this.#number('wz_zhanli_zengjia', `${DIGITS}+`, 18, 25)
  readonly #flash = this.add(new Node('zhanli')).use(Skeleton, { src: 'effect/zhanli' })
  #shown = 0
  #timer = 0

  constructor() {
    super('FightUpTip')
    this.#power.x = -65
    const word = this.#ground.node.add(new Node('lb'))
    word.place(-104, -8)
    word.color = text.titleOnInk
    word.use(Label, { text: '战力', size: sizes.title, bold: true })
  }

  #number(prefix: string, characters: string, offset: number, other = 0): SpriteNumber {
    const number = this.add(SpriteNumber.create())
    number.sheet('ui/main', prefix, characters.length - 1, characters, offset, other, 1)
    number.y = -8
    return number
  }

  show(before: number, gain: number): void {
    const target = before + gain
    // A gain of 1234 gives steps of 24 and arrives at the 52nd; a gain of 30 would round down to 0
    // and never arrive, so it goes by 1.
    const step = Math.max(1, Math.floor(gain / STEPS))
    // A run still under way would go on writing its own numbers over these.
    this.#stop()
    // game time ends with the return to the login screen, which also empties the bus
    MsgMgr.on('CHANGESERVERS', this.#hide, this, true)
    this.#gain.value = `+${gain}`
    this.#write(before)
    this.#flash.node.active = false
    this.active = true
    // The run before may have ended faded out.
    this.opacity = 255
    this.scale = 0
    tween<Node>(this)
      .to(0.1, { scale: 1 })
      .call(() => this.#count(step, target))
      .start()
  }

  #count(step: number, target: number): void {
    this.#flash.node.active = true
    this.#flash.setAnimation(0, 'animation')
    this.#timer = TickerMgr.setInterval(STEP_TIME, () => {
      // The cap makes the last, shorter step land exactly on the target, which the equality below
      // relies on.
      this.#write(Math.min(target, this.#shown + step))
      if (this.#shown === target) this.#leave()
    })
  }

  #leave(): void {
    this.#stop()
    tween<Node>(this)
      .delay(0.5)
      .to(0.1, { opacity: 0 })
      .call(() => this.#hide())
      .start()
  }

  #stop(): void {
    TickerMgr.clearInterval(this.#timer)
    stopTweens(this)
  }

  #hide(): void {
    this.#stop()
    this.active = false
  }

  #write(power: number): void {
    this.#shown = power
    this.#power.value = power
    // The gain moves right as the power gets longer: with an offset of 24, four digits put it at
    // 36 and five at 60.
    this.#gain.x = this.#power.x + this.#power.offset * this.#power.value.length + 5
  }
}
