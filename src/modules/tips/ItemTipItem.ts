/*
 * Fills one entry of a pack's list with an item's cell, name and count, and on a tap swaps the
 * open item tip for that of the tapped item.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'

/** One of the things in a pack. A tap on it leads on to its own tip. */
export class ItemTipItem extends Component implements ListCell<Pair> {
  showItem([id, count]: Pair): void {
    const cell = ItemView.in(this.need('content'))
    cell.id = id
    cell.num = count
    cell.showtip = false
    cell.on('touchend', this.follow, this)
    this.need('lb_name', Label).text = DBMgr.data.itemsDB[id]?.name ?? ''
    this.need('lb_num', Label).text = `x${count}`
  }

  private follow(): void {
    // The id is read back from the cell, so it is the one showItem set last.
    const { id } = ItemView.in(this.need('content'))
    UIMgr.hide(UIEnums.ITEMTIP)
    TipMgr.itemTip(id)
  }
}
