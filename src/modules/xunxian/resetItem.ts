/*
 * Draws one cell of a list by handing the id and count of its pair to the ItemView in its node.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Num } from '#types'

/** An item with its count. */
export class resetItem extends Component implements ListCell<readonly [item: Num, count: Num]> {
  showItem([id, num]: readonly [item: Num, count: Num]): void {
    Object.assign(ItemView.in(this.node), { id, num })
  }
}
