/*
 * Adds ticks to the plain soul cell, read from the selection that the open window shares through
 * `SoulModel`.
 */
import { SoulModel } from './SoulModel.ts'
import { SoulTransmutationItem2 } from './SoulTransmutationItem2.ts'

/** A candidate for transmutation, ticked while it is chosen. */
export class SoulTransmutationItem1 extends SoulTransmutationItem2 {
  protected override readonly style = 1

  override showItem(id: number): void {
    super.showItem(id)
    // Without a shared selection nothing is ticked.
    const isChosen = SoulModel.soulTransform?.includes(id) ?? false
    for (const mark of ['ring', 'choosed']) this.need(mark).active = isChosen
  }
}
