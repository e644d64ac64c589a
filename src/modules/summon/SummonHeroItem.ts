import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { showHeroCell } from './wish/controls.ts'
import { bindWish, type WishEntry } from './wish/marks.ts'

/** A hero who can be wished for, as a head. */
export class SummonHeroItem extends Component implements ListCell<WishEntry> {
  showItem(entry: WishEntry): void {
    bindWish(showHeroCell(this.node, DBMgr.heroItemIdToRoleId(entry.itemId)), this.node, entry, this)
  }
}

/** The same cell by its other name. */
export { SummonHeroItem as SummonWishItem }
