/*
 * Asks for a count and hands it with the item to `onUse`, which the bag sets; no request is sent
 * from here. `show` limits the stepper to what is owned and to MAX_AT_ONCE, and `confirm` checks
 * both usability and count before it closes the panel.
 */
import { playClick } from '#common/AudioBtn.ts'
import { ItemView } from '#common/ItemView.ts'
import { Stepper, TWIN_STEPPER } from '#common/Stepper.ts'
import { Component, Label } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { type Item, MAX_AT_ONCE, ownedCount } from './items.ts'

/** The bag's panel that asks how many of an item are used. */
export class BagItemUse extends Component {
  onUse = (_item: Item, _count: number): void => {}
  private readonly stepper = new Stepper(this.node, TWIN_STEPPER)
  private item: Item | undefined

  override onLoad(): void {
    for (const name of ['blackBg', 'pulic_btn_close']) this.need(name).on('touchend', this.cancel, this)
    this.need('btnOpen').on('touchend', this.confirm, this)
  }

  show(item: Item): void {
    this.item = item
    ItemView.in(this.need('item')).id = item.id
    this.need('name', Label).text = item.name
    this.stepper.reset(Math.min(ownedCount(item), MAX_AT_ONCE))
    // With nothing owned the grey button takes the place of the live one.
    this.need('btnOpen').active = this.stepper.value > 0
    this.need('btnGray').active = this.stepper.value === 0
    this.node.active = true
  }

  private cancel(): void {
    playClick()
    this.node.active = false
  }

  private confirm(): void {
    const { item } = this
    const count = this.stepper.value
    if (!item || !SceneModel.itemCheckIsCanUse(item.id)) return
    // The owned count is read again, because it may have dropped since `show` set the stepper's
    // limit.
    if (count < 1 || count > ownedCount(item)) {
      TipMgr.langTip(1234 /* 道具数量不足 */)
      return
    }
    this.node.active = false
    this.onUse(item, count)
  }
}
