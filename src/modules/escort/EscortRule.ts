/*
 * Puts one localised text into a popup while it is set up; a tap on `dk_common_menhei80` closes
 * it.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** How escorts work. */
export class EscortRule extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.need('descLbl', Label).text = DBMgr.getLang(1871 /* 1.每天在开放时间内可… */)
  }
}
