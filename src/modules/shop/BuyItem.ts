/*
 * Sells a chosen number of one ware, taken from ShopDB or, when the opener passes -1 as itemid,
 * from activityShopDB. The BUYITEM event names the row, tells the purchases left and gives a
 * callback; draw hands ware and limit to QuantityPicker, whose stepper holds the count that buy
 * sends. The server's reply goes to the callback before the popup closes, so that the opener can
 * record the purchase.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Events } from '#types'
import { int } from '#utils/num.ts'
import { buyActivityGoods } from './activityShop.ts'
import { QuantityPicker } from './QuantityPicker.ts'
import { goodsOf, isLimited, type Offer } from './rules.ts'
import { type Purchases, ShopModel } from './ShopModel.ts'

/** `itemid` of a ware that stands in `activityShopDB`. */
const ACTIVITY_SHOP = -1

/** Asks how many of a shop's goods the player buys. */
export class BuyItem extends QuantityPicker {
  private offer!: Offer & { getActivityId?: number }
  /** Of `ShopDB`. What is left of an event's goods is known only to who opens this popup. */
  private isShopGoods = true
  private purchasesLeft = 0
  private onBought: ((purchases: Purchases) => void) | undefined

  override init(): void {
    super.init()
    this.openOn('BUYITEM', this.showOffer)
  }

  private showOffer({ itemid, shopid, max, cb }: Events['BUYITEM'][0]): boolean {
    const isOfEvent = int(itemid) === ACTIVITY_SHOP
    const offer = isOfEvent ? DBMgr.row('activityShopDB', shopid) : DBMgr.row('ShopDB', shopid)
    if (!offer) return false
    this.offer = offer
    this.isShopGoods = !isOfEvent
    this.purchasesLeft = int(max)
    this.onBought = cb
    this.draw(1)
    return true
  }

  protected draw(count: number): void {
    this.showGoods(this.offer, this.purchasesLeft, count)
    this.showRemaining(this.offer, this.purchasesLeft)
  }

  override flushData(): void {
    // Must come before the base class draws, which uses purchasesLeft. An event's goods keep the
    // number that the opener passed.
    if (this.isShopGoods && isLimited(this.offer)) {
      this.purchasesLeft = ShopModel.instance.getLeftCountById(this.offer.id)
    }
    super.flushData()
  }

  protected buy(): void {
    const num = this.stepper.value
    const { id, getActivityId } = this.offer
    // The stepper's maximum is at least 1 even when nothing is left; a count of 1 against 0 left
    // is therefore stopped here.
    if (isLimited(this.offer) && num > this.purchasesLeft) TipMgr.langTip(1493 /* 超过了可购买的次数 */)
    else if (!this.checkPrice()) this.hide()
    else if (getActivityId === undefined) this.buyInShop(id, num)
    else this.buyInActivity(getActivityId, id, num)
  }

  private buyInShop(id: number, num: number): void {
    const [item, count] = goodsOf(this.offer)
    const close = this.whileOpen(this.hide)
    Http.send(11302, { id, num }, reply => {
      // A ware may hold several pieces: 3 purchases of a ware with 10 pieces are shown as 30.
      TipMgr.modifyRewardDataTip([[item, int(count) * num]], reply.shareResult)
      MsgMgr.emit('SUMMONSHOPUPDATE', reply)
      MsgMgr.emit('UPDATEGOLD')
      this.onBought?.(reply.shopBuyNum ?? { id, buyNum: num })
      close()
    })
  }

  private buyInActivity(activityId: number, id: number, num: number): void {
    const close = this.whileOpen(this.hide)
    buyActivityGoods(activityId, id, num, ({ activityShopBuy }) => {
      this.onBought?.(activityShopBuy)
      close()
    })
  }
}
