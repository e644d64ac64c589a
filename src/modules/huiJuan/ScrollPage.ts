import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'

/** Base of the four pages of the picture scrolls. */
export class ScrollPage extends UIBase {
  /** Its entries carry new marks, so the hub's badges may have changed when it ends. */
  protected hasNewMarks = true

  override init(): void {
    this.popup = Entrance.POP
    this.tap('dk_common_menhei80', this.hide)
  }

  override onDestroy(): void {
    if (this.hasNewMarks) MsgMgr.emit('UPDATEHUIJUANRED')
  }
}
