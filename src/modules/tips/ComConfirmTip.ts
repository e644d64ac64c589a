/*
 * Puts a price beside what the player can pay and reports his consent as a message.
 * `COMCONFIRMTIP` brings the item and the count, `ask` fills both rows and shows the window, and
 * the yellow button emits the window itself to whoever carries out the purchase. That button
 * doesn't close anything: the window goes on `COMCONFIRMTIPHIDE` or by the two taps that refuse.
 */
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ItemCost } from '#managers/tip/events.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    /** The player agrees to the price; the window stays until it hears "COMCONFIRMTIPHIDE". */
    COMCONFIRMTIPBTNHANGLE: [window: ComConfirmTip]
    COMCONFIRMTIPHIDE: []
  }
}

/** Whether the guild's boss is worth its price. */
export class ComConfirmTip extends Dialog {
  protected override layer = Layer.POP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('COMCONFIRMTIP', this.ask)
    this.hear('COMCONFIRMTIPHIDE', this.hide)
    this.tap('pulic_btn_yellow', () => MsgMgr.emit('COMCONFIRMTIPBTNHANGLE', this))
    this.tap('btn_common_zi', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private ask({ id, consumeCount }: ItemCost): void {
    const src = `icon/${DBMgr.row('itemsDB', id)?.icon}_xiao`
    // The balance is the guild contribution whatever `id` is, which only picks the icon for both
    // rows. A player without a guild record has 0.
    const owned = UserModel.instance.guildMember?.contribute ?? 0
    for (const [row, count] of [
      ['price', num(consumeCount)],
      ['has', owned],
    ] as const) {
      this.need(`${row}/cost/icon`, Sprite).src = src
      this.need(`${row}/cost/num`, Label).text = DBMgr.formatNum(count)
    }
    this.show()
  }
}
