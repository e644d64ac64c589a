/*
 * Draws one line-up through `showTeamCell` and ties each head to the wishes being edited.
 */
import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SummonModel } from './SummonModel.ts'
import { type LineUp, showTeamCell } from './wish/controls.ts'
import { bindWish } from './wish/marks.ts'

/** A recommended line-up, each of whose heroes can be wished for. */
export class SummonTeamItem extends Component implements ListCell<LineUp> {
  showItem(lineUp: LineUp): void {
    showTeamCell(this.node, lineUp, (head, hero) => {
      // Each head gets the shared map of edited wishes itself, not a copy. A hero without an item
      // is bound with item 0.
      bindWish(head, head, { itemId: DBMgr.idToItemId(hero) ?? 0, CallWish: SummonModel._curCallWishMap }, this)
    })
  }
}
