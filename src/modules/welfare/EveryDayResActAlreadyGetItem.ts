/*
 * Fills one list cell by handing a stack's item id and amount to the item view in its node.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Stack } from './resources.ts'

/** A stack of what was gathered today. */
export class EveryDayResActAlreadyGetItem extends Component implements ListCell<Stack> {
  showItem({ itemId, itemVal }: Stack): void {
    Object.assign(ItemView.in(this.node), { id: itemId, num: itemVal })
  }
}
