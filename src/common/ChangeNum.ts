import type { Label } from '#engine'
import { int } from '#utils/num.ts'

/** Lets the whole number in a label roll to another one, by the clock on the wall. */
export class ChangeNum {
  /** A label follows the last one who wants it to roll. */
  static #latest = new WeakMap<Label, ChangeNum>()

  readonly #label: Label
  readonly #from: number
  readonly #to: number
  readonly #milliseconds: number
  readonly #began = Date.now()
  readonly #timer = setInterval(() => this.#roll(), 1)

  constructor(label: Label, target: number, seconds: number) {
    this.#label = label
    this.#from = int(label.text)
    this.#to = target
    this.#milliseconds = seconds * 1000
    ChangeNum.#latest.set(label, this)
  }

  /** The label stays as it is. */
  static stop(label: Label): void {
    ChangeNum.#latest.delete(label)
  }

  #roll(): void {
    const share = (Date.now() - this.#began) / this.#milliseconds
    const wanted = this.#label.valid && ChangeNum.#latest.get(this.#label) === this
    const there = !(share < 1) || this.#from === this.#to
    if (there || !wanted) clearInterval(this.#timer)
    const value = there ? this.#to : this.#from + (this.#to - this.#from) * share
    if (wanted) this.#label.text = Math.floor(value)
  }
}
