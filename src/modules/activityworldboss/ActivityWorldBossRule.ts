/*
 * Shows the rules as one text from the language table, set in init because it doesn't depend on
 * the event's state.
 */
import { RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** The rules of the event. */
export class ActivityWorldBossRule extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.need('rule', RichText).text = DBMgr.getLang(1695 /* 1.首领每周降临一次… */)
  }
}
