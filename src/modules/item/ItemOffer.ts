import { Component, Label, type Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer, Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'

interface Order {
  rechargeId: Num
  orderId: string
}

declare module '#types' {
  interface Messages {
    /** Which paid offer an item carries for this player; type 0 is none. */
    15420: { ask: { itemId: number }; answer: { goodieBagType: number; goodieBagID: number } }
    /** Orders of a newcomers' gift, a gift pack and a month card. A pack that costs no money is given at once. */
    13202: { ask: { activityId: number; id: number }; answer: Order }
    13802: { ask: { id: number }; answer: Order | { rewardMap: ById<number>; shareResult?: GainResult } }
    13627: { ask: { activityId: number; cardId: number; itemId: number }; answer: Order }
  }
}

const OfferKind = { NEWBIE_GIFT: 1, GIFT_PACK: 2, MONTH_CARD: 3 } as const
const NEWBIE_ACTIVITY = 1001
const MONTH_CARD_ACTIVITY = 10001
const priceOf = (recharge: Num) => DBMgr.row('RechargeDB', recharge)?.price ?? 0
const inMoney = (price: Num) => price + DBMgr.getLang(1337 /* 元 */)

/** The one paid offer beside an item's sources. */
export class ItemOffer extends Component {
  onPaid = (): void => {}
  wasOrdered = false
  private readonly gift = this.need('giftBag')
  private readonly card = this.need('monthCard')

  show({ goodieBagType: kind, goodieBagID: id }: Answer<15420>): void {
    this.node.active = kind > 0
    this.card.active = kind === OfferKind.MONTH_CARD
    this.gift.active = !this.card.active
    if (kind === OfferKind.MONTH_CARD) this.showMonthCard(id)
    else if (kind === OfferKind.NEWBIE_GIFT) this.showNewbieGift(id)
    else if (kind === OfferKind.GIFT_PACK) this.showPack(id)
  }

  private showNewbieGift(id: number): void {
    const gift = DBMgr.row('newBagDB', id)
    if (!gift) return
    this.showGift(gift, gift.price1, () => Http.send(13202, { activityId: NEWBIE_ACTIVITY, id }, this.pay))
  }

  private showPack(id: number): void {
    const pack = DBMgr.row('packageDB', id)
    if (!pack) return
    const ordered = (reply: Answer<13802>) => {
      this.wasOrdered = true
      if ('orderId' in reply) this.pay(reply)
      else TipMgr.modifyRewardDataTip(reply.rewardMap, reply.shareResult)
    }
    this.showGift(pack, pack.pay, () => Http.send(13802, { id }, ordered))
  }

  private showGift(row: { name: string; label: string; commodity: Pair[] }, recharge: Num, order: () => void): void {
    const { gift } = this
    const price = priceOf(recharge)
    const byVoucher = UserModel.instance.isEnoughVoucher(price)
    GameTool.updateItems(gift.need('wupin'), row.commodity)
    gift.need('tag').active = row.label !== ''
    gift.need('tag/group/numLbl', Label).text = row.label
    gift.need('descLbl', Label).text = row.name
    gift.need('btnBuy/voucher').active = byVoucher
    gift.need('btnBuy/voucher/voucherLbl', Label).text = UserModel.instance.getVoucherPrice(price)
    gift.need('btnBuy/label', Label).text = byVoucher ? '' : inMoney(price)
    onRequestTap(gift.need('btnBuy'), order)
  }

  private showMonthCard(cardId: number): void {
    const row = DBMgr.row('ActivityMonthlyCardDB', cardId)
    if (!row) return
    const { card } = this
    const user = UserModel.instance
    const discount = DBMgr.getRechargeDisCount(row.condition)
    const prices = { now: priceOf(discount?.id ?? row.condition), before: discount && priceOf(row.condition) }
    const byVoucher = user.isEnoughVoucher(prices.now)
    card.need('descLbl', Label).text = row.text
    GameTool.updateItems(card.need('wupin1'), row.purchaseReward)
    GameTool.updateItems(card.need('wupin2'), row.reward)
    showPrices(card.need('btnBuy/voucher'), 'voucherLbl', byVoucher, prices, price => `${user.getVoucherPrice(price)}`)
    showPrices(card.need('btnBuy/price'), 'label', !byVoucher, prices, inMoney)
    card.need('btnBuy/tip').active = discount !== undefined
    card.need('btnBuy/tip/lab', Label).text = (discount && DBMgr.row('itemsDB', discount.itemId)?.desc) ?? ''
    const params = { activityId: MONTH_CARD_ACTIVITY, cardId, itemId: discount?.itemId ?? 0 }
    onRequestTap(card.need('btnBuy'), () => Http.send(13627, params, this.pay))
  }

  private readonly pay = ({ rechargeId, orderId }: Order): void => {
    this.wasOrdered = true
    TipMgr.rechargeCheckTip(rechargeId, orderId, () => this.onPaid())
  }
}

/** The label ending in 2 has the price, the one ending in 1 the price before a discount. */
function showPrices(
  holder: Node,
  label: string,
  shows: boolean,
  { now, before }: { now: Num; before: Num | undefined },
  format: (price: Num) => string,
): void {
  holder.active = shows
  holder.need(`${label}2`, Label).text = format(now)
  holder.need(`${label}1`).active = before !== undefined
  holder.need(`${label}1`, Label).text = format(before ?? 0)
}
