import type { Label } from '#engine'
import { int } from '../utils/num.ts'

/** Milliseconds. */
const STEP = 1

/** Lets the whole number in a label roll to another one, by the clock on the wall. */
export class ChangeNum {
  /** A label follows the last one who wants it to roll. */
  static #rolling = new WeakMap<Label, ChangeNum>()

  readonly #label: Label
  readonly #target: number
  /** Change in a millisecond. */
  readonly #rate: number
  readonly #timer: ReturnType<typeof setInterval>
  #value: number
  #time = Date.now()

  constructor(label: Label, target: number, seconds: number) {
    this.#label = label
    this.#target = target
    this.#value = int(label.text)
    this.#rate = (target - this.#value) / Math.max(1, 1000 * seconds)
    this.#timer = setInterval(() => this.#roll(), STEP)
    ChangeNum.#rolling.set(label, this)
  }

  #roll(): void {
    if (!this.#label.valid || ChangeNum.#rolling.get(this.#label) !== this) {
      clearInterval(this.#timer)
      return
    }
    const now = Date.now()
    this.#value += (now - this.#time) * this.#rate
    this.#time = now
    const there = this.#rate > 0 ? this.#value >= this.#target : this.#value <= this.#target
    if (there) {
      this.#value = this.#target
      clearInterval(this.#timer)
    }
    this.#label.text = Math.floor(this.#value)
  }
}
