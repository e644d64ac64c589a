/*
 * Lists the event's gift packs and handles their purchase. `rqst` loads the shelf and then draws
 * the list; a row emits `STOREACTIVITYGIFTBUY` with its id, `giftBuy` passes the pack to the
 * shelf, and the receipt comes back to `refresh`. Rows reach the shelf through the static methods,
 * as they hold no reference to the window.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PackReceipt } from '#modules/pay/buyPack.ts'
import { PackShelf } from '#modules/pay/PackShelf.ts'
import type { Pack } from '#modules/pay/packRules.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'

/** The event's gift packs. */
export class StoreActivityGift extends UIBase {
  /** The packs on show and what was bought of them, for the rows. */
  static shelf = new PackShelf()
  private readonly list = this.need('ScrollView', UIScrollView<Pack>)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('btn_close', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    this.hear('STOREACTIVITYGIFTBUY', this.giftBuy)
    this.hear('PAYGIFTPACKREFRESH', this.refresh)
    // The shelf is static and outlives the window, so a new one keeps old counts out of the next
    // opening.
    this.atEnd(() => {
      StoreActivityGift.shelf = new PackShelf()
    })
  }

  override onLoad(): void {
    this.rqst()
  }

  override flushData(): void {
    this.rqst()
  }

  private rqst(): void {
    StoreActivityGift.shelf.load(this.whileOpen(this.refreshView))
  }

  private refreshView(): void {
    // `toSorted` returns a new array and leaves the table's list in its own order.
    this.list.setDataList(StoreActivityModel.instance.activitePackageLsit.toSorted(StoreActivityGift.shelf.compare))
  }

  private giftBuy(id: number): void {
    const pack = DBMgr.row('packageDB', id)
    if (pack) StoreActivityGift.shelf.buy(pack, this.whileOpen(this.refresh))
  }

  private refresh(receipt: PackReceipt): void {
    // Redraws just when the shelf reports that it took the receipt.
    if (StoreActivityGift.shelf.record(receipt)) this.refreshView()
  }

  static isLimitBuy(pack: Pack): boolean {
    return StoreActivityGift.shelf.isSoldOut(pack)
  }

  static buyNum(id: number): number {
    return StoreActivityGift.shelf.buyNum(id)
  }
}
