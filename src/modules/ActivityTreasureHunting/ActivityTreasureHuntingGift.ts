/*
 * Sells the gift packs of the hunt. The shelf loads what has been bought so far, then the rows are
 * filled from the pack table. Receipts come back from the shelf's own purchase or by
 * PAYGIFTPACKREFRESH, and both end in record(), which redraws the limit of the pack concerned.
 */
import { colorOffer, packPrice, showPrice } from '#common/prices.ts'
import { Label, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PackReceipt } from '#modules/pay/buyPack.ts'
import { PackShelf } from '#modules/pay/PackShelf.ts'
import { type Pack, PackPrice, PackQuota, PackType } from '#modules/pay/packRules.ts'
import { periodLimitText } from '#modules/shop/limitText.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { GameTool } from '#utils/GameTool.ts'

/** The hunt's gift packs. */
export class ActivityTreasureHuntingGift extends UIBase {
  private readonly shelf = new PackShelf()
  /**
   * The pack is asked for at the tap through pack(), and record is read then too, so it doesn't
   * matter that this field is set up further down.
   */
  private readonly rows = new BoundRows<Pack>(this.need('scrollView/view/content'), (row, pack) =>
    onRequestTap(row.need('btnBuy'), () => this.shelf.buy(pack(), this.record)),
  )

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('PAYGIFTPACKREFRESH', receipt => this.record(receipt))
    this.tap('bg', this.hide)
    this.tap('btn_close', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    const packs = DBMgr.payGiftPackTypeMap[PackType.TREASURE_HUNT] ?? []
    // The rows are filled after the shelf has loaded, because showLimit() reads the numbers bought
    // from it.
    this.shelf.load(this.whileOpen(() => this.rows.fill(packs, (row, pack) => this.showPack(row, pack))))
  }

  private showPack(row: Node, pack: Pack): void {
    row.need('nameLbl', Label).text = pack.name
    row.need('icon', Sprite).src = `ui/ActivityTreasureHunting#${pack.icon}`
    GameTool.updateItems(row.need('reward'), pack.commodity)
    showPrice(row.need('btnBuy/price'), packPrice(pack))
    colorOffer(row.need('btnBuy'), pack.priceType === PackPrice.FREE)
    this.showLimit(row, pack)
  }

  /**
   * Kept apart from showPack() so that a receipt can renew the quota text and the sold-out mask
   * without drawing the whole row again.
   */
  private showLimit(row: Node, pack: Pack): void {
    row.need('limit').active = pack.quotaType !== PackQuota.NONE
    row.need('limit/lab_1', Label).text = periodLimitText(pack.quotaType, this.shelf.buyNum(pack.id), pack.number)
    row.need('mask').active = this.shelf.isSoldOut(pack)
  }

  /** The purchase may have brought shovels, also where this window has closed meanwhile. */
  private readonly record = (receipt: PackReceipt): void => {
    // Sent before the check below, so the count on the board is renewed even if this window is
    // gone.
    MsgMgr.emit('UPDATEHUANGCHAN')
    if (!this.valid || !this.shelf.record(receipt)) return
    // A receipt without packageBuyNum matches no row, and nothing is redrawn.
    for (const [row, pack] of this.rows.shown) if (pack.id === receipt.packageBuyNum?.id) this.showLimit(row, pack)
  }
}
