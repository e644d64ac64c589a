import type { Num } from '#types'

/** An item of a drop, and how many of it. */
export class ItemData {
  readonly id: Num
  num = 0

  constructor(id: Num) {
    this.id = id
  }
}
