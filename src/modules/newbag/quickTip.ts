/*
 * Turns a QUICKTIP event into a window with a count stepper, and sends the chosen count as a use
 * or a composition. showItem loads the item's row, resets the stepper and keeps the callback;
 * confirm reads item and count again when the button is tapped. Once the reply is in, the window
 * closes and the bag is told to update.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Label, Sprite } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { type Item, MAX_AT_ONCE, piecesPerResult } from './items.ts'
import { composeItem, useItem } from './requests.ts'

declare module '#types' {
  interface Events {
    /** `num` is how many the player has; `cb` runs when the window closes. */
    QUICKTIP: [prompt: { id: number; num: number; cb?: () => void }]
  }
}

/** Asks how many of a prompted item are used or put together. */
export class quickTip extends UIBase {
  private readonly stepper = new Stepper(this.node)
  private item!: Item
  private onClose: (() => void) | undefined

  override init(): void {
    this.openOn('QUICKTIP', this.showItem)
    this.tap('blackBg', this.hide)
    this.tapRequest('pulic_btn_yellow', this.confirm)
  }

  private showItem({ id, num, cb }: Events['QUICKTIP'][0]): boolean {
    const item = DBMgr.row('itemsDB', id)
    if (!item) return false
    this.item = item
    this.onClose = cb
    const view = ItemView.in(this.need('item'))
    // A chest counts one for one, whatever its param says. With 25 pieces at 10 per result, the
    // stepper is reset to 2, and at a count of 2 the view shows 20.
    const perUse = item.type === ItemTypeEnums.CHEST ? 1 : piecesPerResult(item)
    view.id = id
    this.need('name', Label).text = item.name
    this.need('pulic_btn_yellow/lab', Label).text = item.type === ItemTypeEnums.PIECES ? '合成' : '打开'
    this.stepper.onChange = count => {
      view.num = count * perUse
      this.need('pulic_btn_yellow', Sprite).grey = count === 0
    }
    this.stepper.reset(Math.min(Math.floor(num / perUse), MAX_AT_ONCE))
    return true
  }

  private confirm(): void {
    // Nothing is sent for a count of 0, which is all that 7 pieces at 10 per result allow.
    if (this.stepper.value === 0) return
    const close = this.whileOpen(this.hide)
    const send = this.item.type === ItemTypeEnums.PIECES ? composeItem : useItem
    send(this.item, this.stepper.value, () => {
      close()
      MsgMgr.emit('UPDATENEWBAG')
    })
  }

  /**
   * Runs the callback on a tap on the backdrop as well as after a finished request, so the opener
   * goes on either way.
   */
  override hide(): void {
    this.onClose?.()
    super.hide()
  }
}
