/*
 * Shows one gift pack with its contents, limit and price, and buys it when the player confirms.
 * `PackShelf.buy` opens it with just an id and the count bought so far; the pack itself is looked
 * up here. The receipt goes out as `PAYGIFTPACKREFRESH`, so the popup needs no link to the window
 * that sells the pack.
 */
import { packPrice, showPrice } from '#common/prices.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { buyPack } from './buyPack.ts'
import { isSoldOut, type Pack, PackPrice, type PackPurchase, PackQuota } from './packRules.ts'

const LOCK_SECONDS = 5

/** Asks before a gift pack is bought, for whichever shelf. */
export class PayGiftPackConfirmTip extends UIBase {
  protected override layer = Layer.TOP
  private _data: PackPurchase = { id: 0, buyNum: 0 }
  private _isCanbuy = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('PAYGIFTPACKCOMFIRMTIP', this._showHandler)
    this.tap('btnCancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private _showHandler(purchase: PackPurchase): boolean {
    const pack = DBMgr.row('packageDB', purchase.id)
    // An unknown id leaves `_data` and the nodes as they were, and false tells the caller that
    // nothing was shown.
    if (!pack) return false
    // Must be set before `_refreshView`, which reads the count from it.
    this._data = purchase
    this._refreshView(pack)
    this.tap('btnConfirm', () => this._onConfirm(pack))
    return true
  }

  private _refreshView(pack: Pack): void {
    const { quotaType, number } = pack
    const { buyNum } = this._data
    this.need('Title', Label).text = pack.name
    GameTool.updateItems(this.need('items'), pack.commodity)
    this.need('lab_limit').active = quotaType !== PackQuota.NONE
    // A lifetime limit is written as bought/allowed, such as 1/3; periodic limits get their
    // wording from `SceneModel`.
    this.need('lab_limit', Label).text =
      quotaType === PackQuota.TOTAL
        ? DBMgr.getLang(1663 /* 终身限购：… */, `${buyNum}/${number}`)
        : SceneModel.packBuyLimitLang(quotaType, number, buyNum)

    const price = packPrice(pack)
    const hasIcon = price.item !== undefined
    const caption = this.need('btnConfirm/lb', Label)
    this.need('btnConfirm/icon').active = hasIcon
    showPrice(this.need('btnConfirm/icon'), price)
    // A money price without an icon is written on the button itself; in the other cases the
    // caption is the plain confirmation.
    caption.text = pack.priceType === PackPrice.MONEY && !hasIcon ? price.text : DBMgr.getLang(1260 /* 确定 */)
  }

  private _onConfirm(pack: Pack): void {
    // The flag belongs to the popup and not to a pack, so it blocks any confirmation during those
    // seconds. The count compared here is the one handed over at opening.
    if (!this._isCanbuy || isSoldOut(pack, this._data.buyNum)) return
    this._isCanbuy = false
    this.scheduleOnce(() => {
      this._isCanbuy = true
    }, LOCK_SECONDS)
    // a request that is still being repeated keeps the button locked beyond that time
    this.lockDuring('btnConfirm', () =>
      buyPack(pack, receipt => MsgMgr.emit('PAYGIFTPACKREFRESH', receipt), { answered: this.whileOpen(this.hide) }),
    )
  }
}
