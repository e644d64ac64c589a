/*
 * Shows the wares of the event's shop above the player's stock of its currency. Opening and
 * REFRESHVIEW both run flushData, which asks for the purchases and then fills the list, while
 * COMMONITEMCHANGE redraws the purse alone.
 */
import { HuoBi } from '#common/HuoBi.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DaoyunModel } from './DaoyunModel.ts'

/** What the event sells for the stones that the beasts bring. */
export class DaoyunShop extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('REFRESHVIEW', this.flushData)
    this.hear('COMMONITEMCHANGE', this.showPurse)
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override onDisable(): void {
    MsgMgr.emit('UPDATEDAOYUNBUBBLE')
  }

  private showPurse(): void {
    this.need('huobi', HuoBi).updateView([ItemEnums.HUADAOSHI])
  }

  override flushData(): void {
    // Runs only after the answer, because the cells count purchases from shopData, which
    // sendDaoyunShop sets before it resolves.
    const show = () => this.need('scrollView', UIScrollView).setDataList([...DaoyunModel.getShopDB()])
    this.showPurse()
    // the next beast brings a shop of its own
    DaoyunModel.getActivity()
    DaoyunModel.sendDaoyunShop(DaoyunModel.activityId).then(this.whileOpen(show))
  }
}
