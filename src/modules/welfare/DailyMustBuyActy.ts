/*
 * Sells small daily packs one by one, or together as a bundle. Loading binds the rows and
 * listeners once; each start then loads the purchase counts from the shelf, and its callback
 * redraws the rows, the bundle and the pot's animation. Both kinds of purchase go through the same
 * tap handler, which runs start again afterwards, so counts and sold-out marks come from a fresh
 * load. Prices are also redrawn by themselves when the player's items change.
 */
import { smallIconOf } from '#common/costs.ts'
import { colorOffer, inYuan, packPrice, showMoneyPrice, yuanOf } from '#common/prices.ts'
import { Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { buyPack } from '#modules/pay/buyPack.ts'
import { PackShelf } from '#modules/pay/PackShelf.ts'
import { isBundleBought, isBundleOffered, type Pack, PackPrice, PackQuota, PackType } from '#modules/pay/packRules.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import { DiscountActBase } from './DiscountActBase.ts'
import '#modules/treasurePot/messages.ts'

const BUBBLE_MARGIN = 16
/** Animations of the treasure pot's button. */
const Pot = { QUIET: '1', FULL: '2' } as const

/** Small packs for every day, and a bundle of all of them. */
export class DailyMustBuyActy extends DiscountActBase {
  override curActivityId = 25_001
  /**
   * The bundle is optional: without a row for it this is undefined, and its price and its tap are
   * skipped.
   */
  private readonly day = {
    packs: DBMgr.payGiftPackTypeMap[PackType.MUST_BUY] ?? [],
    bundle: DBMgr.payGiftPackTypeMap[PackType.MUST_BUY_BUNDLE]?.[0],
  }
  private readonly shelf = new PackShelf()
  private readonly tipItemId = int(DBMgr.setting('DAILY_MUST_HAVE_BUBBLES'))
  /**
   * The row hands over a function, and the pack is asked for at the tap, not when the listener is
   * bound.
   */
  private readonly cells = new BoundRows<Pack>(this.need('reward'), (cell, pack) =>
    onRequestTap(cell.need('btnBuy'), () => this.on_Reward_tap(pack())),
  )

  override onLoad(): void {
    // The rows have to be filled before start, because the later updates only walk the cells that
    // are already shown.
    this.initRewardView()
    RedMgr.bindRed(RedMgr.TREASUREPOT, this.need('btnGo/red'), UIEnums.DAILYMUSTBUYACTY)
    this.showTip()
    this.tapRequest('oneBuy/btnPay', this.on_btnPay_tap)
    this.need('btnGo').on('touchstart', this.on_btnGo_tap, this)
    this.tap('tip', this.on_tip_tap)
    this.hear('PAYGIFTPACKREFRESH', this.start)
    this.hear('DAILYMUSTBUYEFF', this.updateEffView)
    // Other badges send this message too, so the key is compared before the animation is touched.
    this.hear('UPDATERED', key => key === RedMgr.TREASUREPOT && this.updateEffView())
    this.hear('COMMONITEMCHANGE', this.showPrices)
  }

  private showTip(): void {
    const label = this.need('tip/label', RichText)
    const item = DBMgr.row('itemsDB', this.tipItemId)?.name ?? ''
    label.text = DBMgr.getLang(2269 /* 内含…，不可错过 */, `<u>${item}</u>`)
    // The width is taken after the text is set, so that the bubble fits the item's name.
    this.need('tip').width = label.node.width + BUBBLE_MARGIN
  }

  override start(): void {
    this.shelf.load(
      this.whileOpen(() => {
        this.updateRewardView()
        this.updateView()
        this.updateEffView()
      }),
    )
  }

  initRewardView(): void {
    this.cells.fill(this.day.packs, (cell, pack) => {
      GameTool.updateItems(cell.need('wupin'), pack.commodity)
      cell.need('nameLbl', Label).text = pack.name
    })
  }

  updateRewardView(): void {
    // Buying the bundle uses up every single pack: one with a limit of 3 then shows 3 bought and
    // is sold out, even if its own count is 0.
    const isBundled = isBundleBought(this.day, this.bought)
    for (const [cell, pack] of this.cells.shown) {
      const count = isBundled ? pack.number : this.buyNum(pack.id)
      const isSoldOut = count >= pack.number
      cell.need('limitLbl', Label).text = SceneModel.packBuyLimitLang(PackQuota.DAILY, pack.number, count)
      cell.need('mask').active = isSoldOut
      cell.need('btnGray').active = isSoldOut
      cell.need('btnBuy').active = !isSoldOut
      cell.need('btnBuy/red').active = pack.priceType === PackPrice.FREE
    }
    this.showPrices()
  }

  /** The bundle. */
  updateView(): void {
    this.need('oneBuy').active = isBundleOffered(this.day, this.bought)
  }

  private showPrices(): void {
    for (const [cell, pack] of this.cells.shown) this.showPackPrice(cell.need('btnBuy'), pack)
    const { bundle } = this.day
    if (bundle) showMoneyPrice(this.need('oneBuy/btnPay'), bundle.pay, 'priceLbl')
    this.need('oneBuy/btnPay/disPriceLbl', Label).text = DBMgr.getLang(2298 /* 单买共…元 */, this.originalPrice)
  }

  private showPackPrice(button: Node, pack: Pack): void {
    const { text, item } = packPrice(pack)
    const isForItems = pack.priceType === PackPrice.ITEMS
    colorOffer(button, pack.priceType === PackPrice.FREE)
    button.need('icon').active = isForItems
    if (isForItems && item) button.need('icon', Sprite).src = smallIconOf(item)
    // Only prices in money go through the helper for money, with a yuan sign put in front; free
    // packs and those paid with items use the ready text.
    if (pack.priceType === PackPrice.MONEY) showMoneyPrice(button, pack.pay, 'label', yuan => `¥${inYuan(yuan)}`)
    else button.need('label', Label).text = text
  }

  /** What the packs for money cost one by one. */
  private get originalPrice(): number {
    // Free packs and those paid with items are left out. Packs for 1, 3 and 6 yuan beside a free
    // one add up to 10, the sum shown next to the bundle's own price.
    const paid = this.day.packs.filter(({ priceType }) => priceType === PackPrice.MONEY)
    return paid.reduce((sum, { id }) => sum + this.getPriceByPackageId(id), 0)
  }

  updateEffView(): void {
    const animation = RedMgr.isRed(RedMgr.TREASUREPOT) ? Pot.FULL : Pot.QUIET
    this.need('btnGo', Skeleton).setAnimation(0, animation, true)
  }

  /** Purchases of today. */
  buyNum(id: number): number {
    return this.shelf.buyNum(id)
  }

  /**
   * An arrow function keeps its `this` when the rules for bundles receive it as a plain callback.
   */
  private readonly bought = ({ id }: Pack): number => this.buyNum(id)

  /** Yuan. */
  getPriceByPackageId(id: number): number {
    return yuanOf(DBMgr.row('packageDB', id)?.pay ?? 0)
  }

  on_Reward_tap(pack: Pack): void {
    // The limit is checked again at the tap, against the latest loaded count. The bundle comes
    // this way too and is measured by its own number.
    if (this.buyNum(pack.id) < pack.number) buyPack(pack, this.whileOpen(this.start), { window: this })
  }

  on_btnPay_tap(): void {
    if (this.day.bundle) this.on_Reward_tap(this.day.bundle)
  }

  on_btnGo_tap(): void {
    UIMgr.show(UIEnums.TREASUREPOT)
  }

  on_tip_tap(): void {
    TipMgr.itemTip(this.tipItemId)
  }
}
