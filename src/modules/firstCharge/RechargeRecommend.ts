/*
 * Shows one recommended pack with its price and contents, and orders it. An offer arrives with the
 * RECHARGERECOMMEND event, is kept in `_data` and is drawn by `showHandler`, which `flushData`
 * runs again for the same offer. The buy button sends one of two orders, depending on whether a
 * discount exists for a month card, and both continue in the same payment step. Once paid, the
 * popup closes and FIRSTCHARGE makes the page below load its record again.
 */
import { showDiscountPrice } from '#common/prices.ts'
import { Label, Sprite } from '#engine'
import { ProductType } from '#enums/ProductType.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { Order } from '#model/orders.ts'
import { MONTH_CARDS } from '#modules/welfare/cards.ts'
import type { Events } from '#types'
import { updateItems } from '#utils/itemCells.ts'
import { discountsOf } from './rules.ts'

type Offer = Events['RECHARGERECOMMEND'][0]

const frame = (name: string | number) => `ui/firstrecharge1#${name}`

/** Sells a pack that the first recharge recommends. */
export class RechargeRecommend extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private _data: Offer | undefined
  /**
   * Kept from the last draw, so that the order names the same coupon by which the shown price was
   * worked out.
   */
  private coupon: Row<'RechargeDiscountDB'> | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.tap('close', this.hide)
    this.tapRequest('btnBuy', this.btnHandler)
    this.openOn('RECHARGERECOMMEND', this.showHandler)
  }

  private get recharge(): number {
    // The offer's index counts from 1, so index 2 reads `Giftbags[1]`. Before an offer, or where
    // the tier has no such pack, the result is 0.
    return this._data?.data.Giftbags[this._data.index - 1] ?? 0
  }

  /** Coupons make only month cards cheaper. */
  private get isMonthCard(): boolean {
    return DBMgr.data.RechargeDB[this.recharge]?.type === ProductType.MONTH_CARD
  }

  /** An earlier order may have used up the coupon. */
  override flushData(): void {
    if (this._data) this.showHandler(this._data)
  }

  private showHandler(offer: Offer): void {
    // Has to come first: `isMonthCard` and `recharge` read `_data`, and would otherwise still
    // describe the previous offer.
    this._data = offer
    this.coupon = this.isMonthCard ? DBMgr.getRechargeDisCount(this.recharge) : undefined
    const { GiftName, GiftPack } = offer.data
    this.need('tItleLabel', Label).text = GiftName[offer.index - 1] ?? ''
    this.need('icon', Sprite).src = frame(GiftPack[offer.index - 1] ?? '')
    showDiscountPrice(this.need('btnBuy'), this.recharge, this.coupon)
    this.showContents()
  }

  private showContents(): void {
    // `parameter` is the key of a row in a table that depends on the product's type. A newbie gift
    // fills `panel1` and a month card `panel2`; for another type both panels are hidden.
    const { type, parameter = 0 } = DBMgr.row('RechargeDB', this.recharge) ?? {}
    const gift = type === ProductType.NEWBIE_GIFT ? DBMgr.row('newBagDB', parameter) : undefined
    const card = type === ProductType.MONTH_CARD ? DBMgr.row('ActivityMonthlyCardDB', parameter) : undefined
    const [giftPanel, cardPanel] = [this.need('panel1'), this.need('panel2')]
    giftPanel.active = gift !== undefined
    cardPanel.active = card !== undefined
    updateItems(giftPanel.need('content'), gift?.commodity)
    if (!card) return
    updateItems(cardPanel.need('content1'), card.purchaseReward)
    updateItems(cardPanel.need('content2'), card.reward)
    cardPanel.need('title', Label).text = card.text
    cardPanel.need('tag', Sprite).src = frame(`bq_yueka_zhuanshu${card.type}`)
  }

  private btnHandler(): void {
    // Taken at the tap, so the order is for the pack that was on show then.
    const { _data, recharge } = this
    if (!_data) return
    const hide = this.whileOpen(this.hide)
    // the page below has to hear of it, even if this popup was closed before the money came
    const paid = () => {
      hide()
      MsgMgr.emit('FIRSTCHARGE')
    }
    const pay = ({ rechargeId, orderId }: Order) => TipMgr.rechargeCheckTip(rechargeId, orderId, paid)
    // `discountsOf` asks whether the product has discounts at all, not whether the player holds a
    // coupon. A month card with discounts therefore goes this way even without one, and `itemId`
    // is then 0.
    if (this.isMonthCard && discountsOf(recharge).length) {
      const cardId = DBMgr.row('RechargeDB', recharge)?.parameter ?? 0
      Http.send(13627, { activityId: MONTH_CARDS, cardId, itemId: this.coupon?.itemId ?? 0 }, pay)
    } else Http.send(12605, { id: _data.data.id, rechargeId: recharge }, pay)
  }
}
