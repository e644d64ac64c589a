/*
 * Shows the gift packs of one shelf at a time, daily or weekly, and redraws them as packs are
 * bought. `onLoad` sorts the unlocked packs into shelves, then `PackShelf` loads the purchase
 * counts, and the list and the red marks are drawn from both. A free pack reports back through a
 * callback, any other through `PAYGIFTPACKREFRESH`, and both ways end in `_buyedRefreshHandler`.
 * Until the counts are loaded, neither the tabs nor a purchase respond.
 */
import { Countdown } from '#common/Countdown.ts'
import { colorOffer, packPrice, showPrice } from '#common/prices.ts'
import { Label, type Node, ScrollView, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { PackReceipt } from './buyPack.ts'
import { PackShelf } from './PackShelf.ts'
import { PayUIBase } from './PayUIBase.ts'
import { isPackOffered, type Pack, PackPrice, type PackPurchase, PackQuota, PackType } from './packRules.ts'

const SHELVES = [PackQuota.DAILY, PackQuota.WEEKLY]

/** The daily and the weekly shelf of gift packs. */
export class PayGiftPack extends PayUIBase {
  /** The `quotaType` of the shelf that shows. */
  private _tag: number = PackQuota.WEEKLY
  /**
   * Keyed by `quotaType` and filled once in `onLoad`, so it reflects what was unlocked at that
   * moment.
   */
  private readonly _packTypeMap: ById<Pack[]> = {}
  private readonly shelf = new PackShelf()
  private readonly scrollView = this.need('scrollView', ScrollView)
  /**
   * `pack()` is called at the tap and not when the button is bound, so a row that was filled again
   * buys the pack it shows now.
   */
  private readonly rows = new BoundRows<Pack>(this.need('scrollView/view/content'), (row, pack) =>
    onRequestTap(row.need('btnBuy'), () => this._onBuy(pack())),
  )

  protected override initSeting(): void {
    this.moduleName = UIEnums.PAYGIFTPACK
  }

  override onLoad(): void {
    const packs = DBMgr.payGiftPackTypeMap[PackType.GIFT_PAGE] ?? []
    for (const tag of SHELVES) {
      this._packTypeMap[tag] = packs.filter(pack => pack.quotaType === tag && SceneModel.funOpen(pack.unlockId, false))
      this.tap(`btn${tag}`, () => this._jumpPageHandler(tag))
    }
    this.hear('PAYGIFTPACKREFRESH', this._buyedRefreshHandler)
  }

  override start(): void {
    this._rqst()
  }

  override flushData(): void {
    this._rqst()
  }

  private _rqst(): void {
    this.shelf.load(
      this.whileOpen(() => {
        this._initGiftList()
        this._refreshRed()
      }),
    )
  }

  private _initGiftList(withButtons = true): void {
    // After a purchase the tab is the same as before, so the caller passes false and the buttons
    // are left alone.
    if (withButtons) this._refreshBtns()
    const purchases = this.shelf.rqstd?.buyNumMap ?? {}
    // What is offered depends on the recharge total and on the purchase counts, so the packs are
    // filtered at each fill and not just once at loading.
    const packs = (this._packTypeMap[this._tag] ?? []).filter(({ id }) => this.checkPackerShow(id, purchases))
    this.rows.fill(this.listDataSort(packs), (row, pack) => {
      row.need('lab_name', Label).text = pack.name
      row.need('picture', Sprite).src = `ui/Pay#img_libao${pack.priceType}`
      GameTool.updateItems(row.need('reward'), pack.commodity)
      row.need('dk_tehuilibao_huo').active = pack.label !== ''
      row.need('dk_tehuilibao_huo/lab_1', Label).text = pack.label
      this._refreshGiftItem(row, pack)
    })
  }

  private listDataSort(packs: readonly Pack[]): Pack[] {
    // Being sold out outweighs `sort`: a sold-out pack with `sort` 1 compares as 1 - 0 = 1 against
    // an available one with `sort` 5, and so comes after it.
    return packs.toSorted(this.shelf.compare)
  }

  private _refreshGiftItem(row: Node, pack: Pack): void {
    const isSoldOut = this.shelf.isSoldOut(pack)
    row.need('lab_limit', Label).text = SceneModel.packBuyLimitLang(this._tag, pack.number, this._geTBuyNum(pack.id))
    colorOffer(row.need('btnBuy'), pack.priceType === PackPrice.FREE)
    row.need('btnBuy/price').active = !isSoldOut
    row.need('mask').active = isSoldOut
    // The price is hidden under a sold-out pack, so it is filled in just for the others.
    if (!isSoldOut) this._refreshGiftPrice(pack, row.need('btnBuy/price'))
    const isDaily = this._tag === PackQuota.DAILY
    const refresh = isDaily ? SceneModel.getEveryDayRefreshTime() : SceneModel.getEveryWeekRefreshTime()
    // The countdown sits inside `mask`, so it is seen on sold-out packs alone. All rows of a shelf
    // share the same restocking moment.
    Countdown.start(row.need('mask/timer'), refresh, { format: () => this._timeFormat(refresh) })
  }

  private _refreshGiftPrice(pack: Pack, price: Node): void {
    showPrice(price, packPrice(pack))
  }

  private _onBuy(pack: Pack): void {
    const claimed = (receipt: PackReceipt) => {
      // The count must be recorded before the red marks are worked out, since they test whether a
      // free pack is sold out. The event for other packs skips the marks, which depend on free
      // packs alone.
      this._buyedRefreshHandler(receipt)
      this._refreshRed()
    }
    this.shelf.buy(pack, this.whileOpen(claimed))
  }

  private _buyedRefreshHandler(receipt: PackReceipt): void {
    // A receipt without a count, or one that arrives before the counts are loaded, changes
    // nothing, so nothing is redrawn.
    if (!this.shelf.record(receipt)) return
    this._initGiftList(false)
    this.scrollView.scrollTo('top')
    this.updateHuoBi()
  }

  private _geTBuyNum(id: number): number {
    return this.shelf.buyNum(id)
  }

  private _timeFormat(time: number): string {
    // Measured against the server's clock. Each unit is rounded down: 25 hours left give 1 day, 90
    // minutes give 1 hour, and 30 seconds give 0 minutes.
    const left = time - UserModel.instance.servertime
    if (left >= DAY_MS) return DBMgr.getLang(1869 /* …天后补货 */, Math.floor(left / DAY_MS))
    if (left >= HOUR_MS) return DBMgr.getLang(1868 /* …小时后补货 */, Math.floor(left / HOUR_MS))
    return DBMgr.getLang(1867 /* …分钟后补货 */, Math.floor(left / MINUTE_MS))
  }

  private _jumpPageHandler(tag: number): void {
    // Without purchase counts each pack would look unsold, so a tab does nothing until they are
    // there.
    if (!this.shelf.rqstd) return
    this._tag = tag
    this._initGiftList()
    this.scrollView.scrollTo('top')
  }

  private _refreshBtns(): void {
    for (const tag of SHELVES) {
      const isCurrent = tag === this._tag
      this.need(`btn${tag}`, Sprite).src = `ui/public#btn_common_neiqiehuan${isCurrent ? 2 : 1}`
      this.need(`btn${tag}/lb_1`).color = isCurrent ? '#FFFFFF' : '#524c39'
    }
  }

  private _refreshRed(): void {
    // Both tabs are marked, so a free pack on the hidden shelf is announced too.
    for (const tag of SHELVES) this.need(`btn${tag}/red`).active = this._hasFreeGiftPack(tag)
  }

  private _hasFreeGiftPack(tag: number): boolean {
    return (this._packTypeMap[tag] ?? []).some(pack => pack.priceType === PackPrice.FREE && !this.shelf.isSoldOut(pack))
  }

  private checkPackerShow(id: number, purchases: ById<PackPurchase>): boolean {
    const pack = DBMgr.row('packageDB', id)
    // An id without a row in `packageDB` is treated as not offered.
    return pack !== undefined && isPackOffered(pack, UserModel.instance.payTotalNum, purchases)
  }
}
