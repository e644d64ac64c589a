/*
 * Lets the player choose how often pieces are combined, then sends one compose request for that
 * many. `show` turns the owned pieces into the stepper's upper bound, and each change of the
 * stepper updates the piece count on the icon and greys the confirm button at zero. The callback
 * of `composeItem` hides the panel and emits UPDATENEWBAG, on which the bag rebuilds its list.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { type Item, MAX_AT_ONCE, piecesPerResult } from './items.ts'
import { composeItem } from './requests.ts'

/** The bag's panel that asks how many times pieces are put together. */
export class BagItemCompose extends Component {
  private readonly stepper = new Stepper(this.node)
  private readonly confirm = this.need('pulic_btn_yellow', Sprite)
  private item: Item | undefined

  override onLoad(): void {
    for (const name of ['blackBg', 'pulic_btn_close']) this.need(name).on('touchend', this.hide, this)
    onRequestTap(this.confirm.node, () => this.compose())
  }

  show(item: Item, owned: number): void {
    const view = ItemView.in(this.need('item'))
    this.item = item
    view.id = item.id
    this.need('name', Label).text = item.name
    this.stepper.onChange = times => {
      view.num = times * piecesPerResult(item)
      this.confirm.grey = times === 0
    }
    // Counts whole results: 25 pieces at 10 each allow 2, and the 5 left over stay unused.
    this.stepper.reset(Math.min(Math.floor(owned / piecesPerResult(item)), MAX_AT_ONCE))
    this.node.active = true
  }

  hide(): void {
    if (this.valid) this.node.active = false
  }

  private compose(): void {
    if (!this.item || this.stepper.value === 0) return
    composeItem(this.item, this.stepper.value, () => {
      this.hide()
      MsgMgr.emit('UPDATENEWBAG')
    })
  }
}
