/*
 * Presents one paid offer and starts its purchase. `show` picks the kind, and the method for that
 * kind fills its half of the node and leaves the matching request in `order`, which the buttons
 * run. Newcomers' gifts and month cards are ordered here and go on in `pay`, while packs are
 * handed to `buyPack`. The owner learns of the outcome through `onPaid` and `wasOrdered`.
 */
import { showDiscountPrice, showMoneyPrice } from '#common/prices.ts'
import { Component, Label } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import type { Order } from '#model/orders.ts'
import { buyPack } from '#modules/pay/buyPack.ts'
import { PackPrice } from '#modules/pay/packRules.ts'
import { MONTH_CARDS } from '#modules/welfare/cards.ts'
import type { Answer, Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { OfferKind } from './OfferKind.ts'

/**
 * Merges into the shared map of messages, where each number ties a request to the type of its
 * answer.
 */
declare module '#types' {
  interface Messages {
    /** Which paid offer an item carries for this player; type 0 is none. */
    15420: { ask: { itemId: number }; answer: { goodieBagType: number; goodieBagID: number } }
    /** Orders of a newcomers' gift and a month card. */
    13202: { ask: { activityId: number; id: number }; answer: Order }
    13627: { ask: { activityId: number; cardId: number; itemId: number }; answer: Order }
  }
}

const NEWBIE_ACTIVITY = 1001

/** The one paid offer beside an item's sources. */
export class ItemOffer extends Component {
  /**
   * The owner replaces this. It is looked up at the moment of payment, so it may be set after the
   * offer is shown.
   */
  onPaid = (): void => {}
  /**
   * Tells of an order that was answered, not of a payment, and is not set back here.
   */
  wasOrdered = false
  private readonly gift = this.need('giftBag')
  private readonly card = this.need('monthCard')
  private order = (): void => {}

  override onLoad(): void {
    // The arrow looks up `order` at each tap. Passing `this.order` itself would bind the empty
    // function that stands there at load.
    for (const kind of [this.gift, this.card]) onRequestTap(kind.need('btnBuy'), () => this.order())
  }

  show({ goodieBagType: kind, goodieBagID: id }: Answer<15420>): void {
    this.node.active = kind > 0
    this.card.active = kind === OfferKind.MONTH_CARD
    // Gifts and packs share this half, so all kinds but the month card land here.
    this.gift.active = !this.card.active
    if (kind === OfferKind.MONTH_CARD) this.showMonthCard(id)
    else if (kind === OfferKind.NEWBIE_GIFT) this.showNewbieGift(id)
    else if (kind === OfferKind.GIFT_PACK) this.showPack(id)
  }

  private showNewbieGift(id: number): void {
    const gift = DBMgr.row('newBagDB', id)
    if (!gift) return
    // `pay` can be handed over bare because it is an arrow field and keeps its `this`.
    this.showGift(gift, gift.price1, () => Http.send(13202, { activityId: NEWBIE_ACTIVITY, id }, this.pay))
  }

  private showPack(id: number): void {
    const pack = DBMgr.row('packageDB', id)
    if (!pack) return
    // For a pack with any other `priceType`, `onPaid` is not called from here.
    const bought = () => pack.priceType === PackPrice.MONEY && this.onPaid()
    const answered = () => {
      this.wasOrdered = true
    }
    this.showGift(pack, pack.pay, () => buyPack(pack, bought, { window: this, answered }))
  }

  private showGift(row: { name: string; label: string; commodity: Pair[] }, recharge: Num, order: () => void): void {
    const { gift } = this
    GameTool.updateItems(gift.need('wupin'), row.commodity)
    gift.need('tag').active = row.label !== ''
    gift.need('tag/group/numLbl', Label).text = row.label
    gift.need('descLbl', Label).text = row.name
    showMoneyPrice(gift.need('btnBuy'), recharge)
    // Set last, and replaces the order of whatever was shown before, so the button buys what the
    // card now shows.
    this.order = order
  }

  private showMonthCard(cardId: number): void {
    const row = DBMgr.row('ActivityMonthlyCardDB', cardId)
    if (!row) return
    const { card } = this
    const discount = DBMgr.getRechargeDisCount(row.condition)
    card.need('descLbl', Label).text = row.text
    GameTool.updateItems(card.need('wupin1'), row.purchaseReward)
    GameTool.updateItems(card.need('wupin2'), row.reward)
    showDiscountPrice(card.need('btnBuy'), row.condition, discount)
    // Without a discount `itemId` goes out as 0. The same `discount` sets the price on the button,
    // so the order agrees with what the player sees.
    const params = { activityId: MONTH_CARDS, cardId, itemId: discount?.itemId ?? 0 }
    this.order = () => Http.send(13627, params, this.pay)
  }

  /** Whoever has closed the window by then has thought better of it. */
  private readonly pay = ({ rechargeId, orderId }: Order): void => {
    if (!this.valid) return
    this.wasOrdered = true
    TipMgr.rechargeCheckTip(rechargeId, orderId, () => this.onPaid())
  }
}
