import { Stepper } from '#common/Stepper.ts'
import type { Node } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { MAX_AT_ONCE } from './kinds.ts'

/** The count of something that is made from an item, with "min" and "max" beside its plus and minus. */
export class Amount extends Stepper {
  constructor(holder: Node, least: number) {
    super(holder)
    this.min = this.max = least
    holder.need('min').on('touchend', () => this.reset(this.max, this.min))
    holder.need('max').on('touchend', () => this.reset(this.max))
  }

  /** Allows as many as the player can pay for, but never fewer than the least. */
  limitBy(item: number, countEach: number, value = this.value): void {
    const affordable = Math.floor(UserModel.instance.getItemNum(item) / countEach)
    this.reset(Math.max(this.min, Math.min(affordable, MAX_AT_ONCE)), value)
  }
}
