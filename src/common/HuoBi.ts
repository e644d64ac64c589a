import { Component, Label, Sprite } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { BoundRows } from '#utils/BoundRows.ts'
import { int } from '#utils/num.ts'
import { smallIconOf } from './costs.ts'

/** Makes a row whose child is a `<Currency>` a bar of what the player holds. Its owner tells it when counts change. */
export class HuoBi extends Component {
  readonly #cells = new BoundRows<number>(this.node, (cell, item) =>
    cell.need('add').on('touchend', () => TipMgr.getItem(item())),
  )

  /** Takes items, or a price. */
  updateView(entries?: readonly (Num | Pair)[] | null): void {
    this.node.active = Boolean(entries?.length)
    const items = (entries ?? []).map(entry => int(Array.isArray(entry) ? entry[0] : entry))
    this.#cells.fill(items, (cell, item) => {
      cell.need('icon', Sprite).src = smallIconOf(item)
      cell.need('lb', Label).text = UserModel.instance.getItemNumFormat(item)
    })
  }
}
