/*
 * Shows up to four goods of a shop node and sells them while the piece stands on it. From
 * elsewhere the same panel is a preview whose answer button steps onto the node. The comparison in
 * isStanding therefore decides the button's label, what can be bought and how the panel closes.
 * Purchases replace _data with the node's new entry, from which the buttons are coloured again.
 */
import { playClick } from '#common/AudioBtn.ts'
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PopupManager } from '#managers/PopupManager.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import type { NodeEvent } from '../messages.ts'
import { idsOf } from '../rules.ts'
import { type Done, EventPanel } from './EventPanel.ts'

const CELL_Y = 34

/** A shop on the way. It sells only to whoever stands on its node; others see its goods. */
export class PenglaiShopTip extends EventPanel<NodeEvent> {
  private _nodeId = 0
  private readonly slots = [1, 2, 3, 4].map(slot => this.need(`info/item${slot}`))
  private readonly items = this.slots.map(slot => {
    const cell = ItemView.create()
    slot.add(cell, 0)
    cell.place(0, CELL_Y)
    return cell
  })
  private readonly buyBtns = this.slots.map(slot => slot.need('pulic_btn_yellow'))
  private readonly question = this.need('tip')

  constructor(node: Node) {
    super(node)
    for (const [index, button] of this.buyBtns.entries()) this.tapRequest(button, () => this.buy(index))
    this.question.active = false
    // Calls close() because hide() would put the same question again.
    this.tap('tip/ok', () => this.close())
    for (const path of ['cancel', 'pulic_btn_close', 'blackBg']) {
      this.tap(`tip/${path}`, () => {
        this.question.active = false
      })
    }
  }

  /** Takes the shop's entry, and the node on which the piece stands. */
  updateView({ data, nodeId }: { data: NodeEvent; nodeId: number }, active = false, done?: Done): void {
    // Must be set before showEvent(), whose draw() already compares it with the entry's id.
    this._nodeId = nodeId
    this.showEvent(data, active, done)
  }

  private get isStanding(): boolean {
    return this._nodeId === this._data?.id
  }

  protected override draw({ shopIdList }: NodeEvent): void {
    const goods = idsOf(shopIdList)
    for (const [index, slot] of this.slots.entries()) {
      // With fewer than four goods the remaining slots get no row and are hidden.
      const row = goods[index] === undefined ? undefined : DBMgr.row('ExpeditionEventShopDB', goods[index])
      // Only the first pair of the goods and of the price is used, each being an item and a
      // number.
      const [item = 0, count = 0] = row?.commodity[0] ?? []
      const [currency = 0, price = 0] = row?.price[0] ?? []
      slot.active = row !== undefined
      if (!row) continue
      Object.assign(this.items[index]!, { id: item, num: count })
      for (const mark of ['dk_plxj_dazebiaoqian', 'zhe', 'label']) slot.need(mark).active = row.discount > 0
      slot.need('zhe', Label).text = row.discount
      slot.need('pulic_btn_yellow/label', Label).text = `${DBMgr.formatNum(int(price))} `
      slot.need('pulic_btn_yellow/icon_yuanbao', Sprite).src = smallIconOf(currency)
    }
    this.showButtons()
    // '放弃' gives the shop up, '前往' goes to it.
    this.need('info/pulic_btn_yellow/label', Label).text = this.isStanding ? '放弃' : '前往'
  }

  private showButtons(): void {
    for (const [index, button] of this.buyBtns.entries()) {
      button.need('', Sprite).src = `ui/public#btn_common_${this.canBuy(index) ? 'yellow' : 'hui'}`
    }
  }

  private canBuy(index: number): boolean {
    const id = idsOf(this._data?.shopIdList)[index]
    // With goods "3,5,8" and "5" already bought, the slots 0 and 2 can be bought and slot 1
    // cannot. Away from the node none can.
    return this.isStanding && id !== undefined && !idsOf(this._data?.buyShopIdList).includes(id)
  }

  private buy(index: number): void {
    playClick()
    // A grey button still takes taps, so the rule is checked here again.
    if (!this.canBuy(index)) return
    const id = int(idsOf(this._data?.shopIdList)[index])
    const [item = 0, count = 0] = DBMgr.data.ExpeditionEventShopDB[id]?.price[0] ?? []
    // Nothing is sent when the player cannot pay.
    if (!TipMgr.checkItem(item, count)) return
    Http.send(12005, { id }, ({ itemNumMap, updateNodeList, dropItemMap }) => {
      UserModel.instance.updateItem(itemNumMap)
      TipMgr.showItems(dropItemMap)
      if (!this.isThere) return
      // The new entry carries the updated list of purchases, which turns the bought item's button
      // grey.
      this._data = updateNodeList[0]
      this.showButtons()
    })
  }

  protected override answer(): void {
    playClick()
    // On the node the button means leaving, and hide() asks for confirmation first.
    if (this.isStanding) return void this.hide()
    if (!this._data) return
    this.send({ nodeId: this._data.id }, reply => {
      // Closed before the callback runs, so a shop that the callback opens again stays open.
      this.close()
      this.finish(reply)
    })
  }

  /** Whoever stands in the shop is asked first: there is no way back. */
  override hide(): void {
    if (!this.isStanding) return void this.close()
    this.question.active = true
    PopupManager.popup2(this.question)
  }

  override close(): void {
    // The question goes too; otherwise it would still be up when the shop is next opened.
    if (this.isThere) this.question.active = false
    super.close()
  }
}
