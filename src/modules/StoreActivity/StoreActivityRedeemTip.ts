/*
 * Opens for one tier and offers each of its goods with its price, its remaining count and a
 * button. The tier number comes with the opening event, and the goods are looked up with it in the
 * shared model that the redeem page has filled. A redemption updates the model first, then tells
 * the page behind, then redraws this window.
 */
import { HuoBi } from '#common/HuoBi.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { buyActivityGoods } from '#modules/shop/activityShop.ts'
import { goodsOf, priceOf } from '#modules/shop/rules.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { isRedeemedOut } from './StoreActivityRedeem.ts'

type Goods = Row<'activityShopDB'>

/** Redeems the goods of one tier, one at a time. */
export class StoreActivityRedeemTip extends UIBase {
  protected override layer = Layer.MAIN
  private readonly model = StoreActivityModel.instance
  /**
   * Each button asks for its goods when tapped, so it redeems what the slot holds at that time.
   */
  private readonly slots = new BoundRows<Goods>(this.need('content'), (slot, goods) =>
    onRequestTap(slot.need('btnRedeem'), () => this.onRedeem(goods())),
  )
  private _shopList: Goods[] = []
  /**
   * Kept beside the list so that flushData can look up the goods again; the list from the opening
   * may belong to an earlier configuration.
   */
  private tier = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('STOREACTIVITYREDEEMTIP', tier => {
      this.tier = tier
      this._shopList = this.model.redeemConfigpGradeMap[tier] ?? []
    })
    this.tap('dk_common_menhei80', this.hide)
    this.hear('STOREACTIVITYSHOPHUIBI', this.refreshView)
  }

  override start(): void {
    this.initView()
  }

  /** Another event may have begun, with goods and a currency of its own. */
  override flushData(): void {
    this._shopList = this.model.redeemConfigpGradeMap[this.tier] ?? []
    this.initView()
  }

  private initView(): void {
    this.slots.fill(this._shopList, (slot, goods) => {
      const [currency, price] = priceOf(goods, undefined) ?? [0, 0]
      const [id, num] = goodsOf(goods)
      slot.name = `${goods.id}`
      // The first item is what the player pays, the second what he gets for it.
      Object.assign(ItemView.in(slot.need('item1')), { id: currency, num: price })
      Object.assign(ItemView.in(slot.need('item2')), { id, num })
    })
    // Must follow fill, because the refresh goes through the slots that are shown.
    this.refreshView()
  }

  private refreshView(): void {
    this.need('huobi', HuoBi).updateView([this.model.redeemHuobi])
    for (const [slot, goods] of this.slots.shown) this.refreshitem(slot, goods)
  }

  private refreshitem(slot: Node, goods: Goods): void {
    const isOut = isRedeemedOut(goods)
    // Exactly one of mask, btnRedeem and btnGray is active: used up, payable, or still available
    // but too dear.
    const canRedeem = !isOut && this.canPay(goods)
    const left = goods.limitQuantity - this.model.geRedeemExchangeNum(goods.id)
    slot.need('mask').active = isOut
    slot.need('btnRedeem').active = canRedeem
    slot.need('btnGray').active = !isOut && !canRedeem
    // Counts down what is left: with a limit of 5 and 2 redeemed it reads 3/5.
    slot.need('lb_progress', Label).text = `${left}/${goods.limitQuantity}`
  }

  private canPay(goods: Goods): boolean {
    const price = priceOf(goods, undefined)
    // Goods without a price can always be redeemed.
    return !price || TipMgr.checkItem(...price, false)
  }

  private onRedeem(goods: Goods): void {
    const { model } = this
    // Checked again at the tap, since the button shows the state of the last redraw.
    if (!this.canPay(goods)) return
    const redraw = this.whileOpen(this.refreshView)
    buyActivityGoods(goods.getActivityId, goods.id, 1, ({ activityShopBuy }) => {
      // The new count must be in the model before the event goes out, because the listening page
      // reads it from there. The model is updated even if this window has closed meanwhile; just
      // the redraw depends on its being open.
      model.redeemExchangeMap[goods.id] = activityShopBuy
      MsgMgr.emit('STOREACTIVITYREDEEMGET')
      redraw()
    })
  }
}
