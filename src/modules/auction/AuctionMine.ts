/*
 * Requests the followed lots on opening and after every change, sorts them like the auction halls
 * and hands them to the list. Nothing is kept between requests.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AuctionModel } from './AuctionModel.ts'

/** The lots of both auctions that the player follows. */
export class AuctionMine extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.followOthers()
    this.hear('UPDATEAUCTIONMYAUCTION', this.requestLots)
    // the time of a lot is over; the list says this itself as it closes
    this.hear('UPDATEAUCTIONVIEW', () => this.isShow && this.requestLots())
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.requestLots()
  }

  override flushData(): void {
    this.requestLots()
  }

  override onDisable(): void {
    // The auction window has its own listings with their own `attention` flags, so it is told to
    // load them again once this list closes.
    MsgMgr.emit('UPDATEAUCTIONVIEW', false)
  }

  private requestLots(): void {
    this.request(14606, {}, ({ attentionMap }) => {
      const lots = Object.values(attentionMap ?? {}).sort(AuctionModel.sortAuctionList)
      // The mark makes `tellChange` refresh this list instead of the auction window.
      for (const lot of lots) lot.from = 'mine'
      // The list and the placeholder for an empty one are shown in turn.
      this.list.node.active = lots.length > 0
      this.need('dk_common_juese').active = lots.length === 0
      if (lots.length) this.list.setDataList(lots)
    })
  }
}
