import { smallIconOf } from '#common/costs.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { resetFee } from './pillRules.ts'

declare module '#types' {
  interface Events {
    /** The player agrees to the fee for resetting a hero's pills. */
    HEROPILLRESETTIPCONFIRM: []
  }
}

/** Names the fee of a pill reset. The pill window asks for the reset. */
export class HeroPillResetTip extends UIBase {
  override init(): void {
    const [item, count] = resetFee()
    this.popup = Entrance.ZOOM
    this.need('labs/itemIcon', Sprite).src = smallIconOf(item)
    this.need('labs/itemValue', Label).text = count
    for (const name of ['btn_common_zi', 'dk_common_menhei80']) this.tap(name, this.hide)
    this.tap('pulic_btn_yellow', this.confirm)
  }

  private confirm(): void {
    if (!TipMgr.checkItems([resetFee()])) return
    MsgMgr.emit('HEROPILLRESETTIPCONFIRM')
    this.hide()
  }
}
