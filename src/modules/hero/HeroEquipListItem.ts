/*
 * Draws one row of the equipment list and announces its piece when the button is touched. A row
 * can be given a new item later: showItem() replaces the stored id and reuses the item view built
 * on the first call.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { equipRowOf } from './equipment.ts'

const CELL_X = -270

/** A piece of equipment that could be put on. */
export class HeroEquipListItem extends Component implements ListCell<string> {
  #item = ''
  #cell: ItemView | undefined

  showItem(item: string): void {
    const equip = equipRowOf(item)
    if (!equip) return
    this.#item = item
    this.#cell ??= this.#build()
    this.#cell.id = item
    this.#cell.num = UserModel.instance.getItemNum(item)
    this.need('name', Label).text = equip.name
    this.need('att', Label).text = equip.baseAttribute.map(pair => AttMgr.formatAtt(...pair)).join('    ')
    this.need('score', Label).text = `${DBMgr.getLang(1169 /* 评分 */)}：${equip.score}`
  }

  /**
   * Runs once per row. The listeners read #item when touched, so they follow later items without
   * being attached again.
   */
  #build(): ItemView {
    const cell = this.node.add(ItemView.create())
    cell.x = CELL_X
    cell.showtip = false
    cell.on('touchend', () => TipMgr.equipTip(this.#item))
    this.need('pulic_btn_yellow').on('touchend', () => MsgMgr.emit('HEROEQUIPWEAR', [this.#item]))
    return cell
  }
}
