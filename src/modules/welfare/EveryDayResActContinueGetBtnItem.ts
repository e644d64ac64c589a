import { ItemView } from '#common/ItemView.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Stack } from './resources.ts'

/** A kind of resources with today's total, and the way to more of it. */
export class EveryDayResActContinueGetBtnItem extends Component implements ListCell<Stack> {
  private item = 0

  override onLoad(): void {
    this.need('getWayBtn').on('touchend', () => TipMgr.itemWay(this.item))
  }

  showItem({ itemId, itemVal }: Stack): void {
    this.item = itemId
    ItemView.in(this.need('propPar')).id = itemId
    this.need('count', Label).text = DBMgr.formatNum(itemVal)
  }
}
