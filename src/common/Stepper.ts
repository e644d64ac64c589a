import { EditBox, type Node, Sprite } from '#engine'
import { int } from '#utils/num.ts'

/** Paths below the holder. A button with a twin, named like it with a "1" behind, swaps with it instead of greying. */
export interface StepperNames {
  add: string
  sub: string
  box: string
}

export const PLAIN_STEPPER: StepperNames = { add: 'btn_common_jia', sub: 'btn_common_jian', box: 'num' }
export const TWIN_STEPPER: StepperNames = { add: 'btnAdd', sub: 'btnSub', box: 'num' }

/** A count with plus, minus and a box to type it into; see `Counter` in the kit. */
export class Stepper {
  /** Called after every change, also by `reset`. */
  onChange = (_value: number): void => {}
  /** Called when plus or minus is tapped at its end. */
  onLimit = (_end: 'max' | 'min'): void => {}
  min = 1
  max = 1
  #value = 1
  readonly #holder: Node
  readonly #names: StepperNames
  readonly #box: EditBox

  constructor(holder: Node, names = PLAIN_STEPPER) {
    this.#holder = holder
    this.#names = names
    this.#box = holder.need(names.box, EditBox)
    holder.need(names.add).on('touchend', () => (this.#value < this.max ? this.value++ : this.onLimit('max')))
    holder.need(names.sub).on('touchend', () => (this.#value > this.min ? this.value-- : this.onLimit('min')))
    // prices follow each key, and the end of the edit brings the box to what is allowed
    for (const event of ['edited', 'editend'] as const) {
      this.#box.node.on(event, () => {
        this.value = this.#typed
      })
    }
  }

  /** Sets the maximum, and the count to it unless another one is given. */
  reset(max: number, value = max): void {
    this.max = max
    this.value = value
  }

  get value(): number {
    return this.#value
  }

  /** Where the maximum is below the minimum, the maximum holds: nothing can be chosen then. */
  set value(value: number) {
    this.#value = Math.min(this.max, Math.max(this.min, value))
    this.redraw()
    this.onChange(this.#value)
  }

  /** Input methods write full-width digits too. */
  get #typed(): number {
    return int(this.#box.text.normalize('NFKC').trim())
  }

  /** For a maximum that was changed from outside. Only what is too much is taken from a player who is still typing. */
  redraw(): void {
    if (!this.#box.editing || this.#typed > this.#value) this.#box.text = `${this.#value}`
    this.#showButton(this.#names.add, this.#value < this.max)
    this.#showButton(this.#names.sub, this.#value > this.min)
  }

  #showButton(name: string, usable: boolean): void {
    const button = this.#holder.need(name, Sprite)
    const twin = this.#holder.find(`${name}1`)
    if (twin) [button.node.active, twin.active] = [usable, !usable]
    else button.grey = !usable
  }
}
