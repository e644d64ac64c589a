/*
 * Shows the price of new ores, with a warning if the opener's state asks for it. Confirming only
 * emits CREATURGATHERMAPRES; the map hears that and sends the request.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { RefreshWarning } from './messages.ts'
import { refreshPrice } from './rules.ts'

/** Asks before the player pays for new ores. */
export class CreaturRefreshTip extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    const [item, count] = refreshPrice()
    this.openOn('CREATURREFRESHTIP', ({ state }) => {
      this.need('texts/warningLbl').active = state === RefreshWarning.RICH_ORES
      this.need('btnRefresh/priceLbl', Label).text = count
    })
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnRefresh', () => {
      // Without enough of the item the popup stays open and nothing is emitted.
      if (!TipMgr.checkItem(item, count, true)) return
      MsgMgr.emit('CREATURGATHERMAPRES')
      this.hide()
    })
  }
}
