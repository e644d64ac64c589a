import { COST_ON_BUTTON, costColor, smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { PLAIN_STEPPER, Stepper } from '#common/Stepper.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { MAX_AT_ONCE } from '#modules/newbag/items.ts'
import type { Events } from '#types'
import { int } from '#utils/num.ts'
import { goodsOf, isLimited, type Offer, priceOf } from './rules.ts'
import type { Purchases } from './ShopModel.ts'

declare module '#types' {
  interface Messages {
    /** Buys goods of `activityShopDB`. */
    14316: {
      ask: { activityId: number; id: number; num: number }
      answer: { rewardMap: ById<number>; shareResult?: GainResult; activityShopBuy: Purchases }
    }
  }
}

/** `itemid` of a ware that stands in `activityShopDB`. */
const ACTIVITY_SHOP = -1
export const PICKER_STEPPER = { ...PLAIN_STEPPER, box: 'editbox' }

/** Asks how many of a shop's goods the player buys. */
export class BuyItem extends UIBase {
  protected override layer = Layer.TOP
  private readonly stepper = new Stepper(this.node, PICKER_STEPPER)
  private offer!: Offer & { getActivityId?: number }
  private price: [item: number, amount: number] | undefined
  private purchasesLeft = 0
  private onBought: ((purchases: Purchases) => void) | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('BUYITEM', this.showOffer)
    this.stepper.onChange = count => this.showTotal(count)
    this.stepper.onLimit = end =>
      end === 'max' ? TipMgr.langTip(1243 /* 已达到最大数量 */) : TipMgr.langTip(1244 /* 至少选择1个 */)
    this.tap('max1', () => this.stepper.reset(this.stepper.max, 1))
    this.tap('max2', () => this.stepper.reset(this.stepper.max))
    this.tapRequest('btnBuy', this.buy)
    for (const name of ['close', 'bg']) this.tap(name, this.hide)
  }

  private showOffer({ itemid, shopid, max, cb }: Events['BUYITEM'][0]): boolean {
    const offer = int(itemid) === ACTIVITY_SHOP ? DBMgr.row('activityShopDB', shopid) : DBMgr.row('ShopDB', shopid)
    if (!offer) return false
    const user = UserModel.instance
    const [item, count] = goodsOf(offer)
    const view = ItemView.in(this.need('item'))
    this.offer = offer
    this.price = priceOf(offer, user.guildSkillMap)
    this.purchasesLeft = int(max)
    this.onBought = cb
    view.id = item
    view.num = count
    this.need('lb_3', Label).text = view.base?.name ?? ''
    this.need('scrollView/view/content/lb_4', Label).text = view.base?.desc ?? ''
    this.need('lb_5', Label).text = `${DBMgr.getLang(1199 /* 拥有 */)}：${user.getItemNumFormat(item)}`
    this.need('leftLbl', Label).text = offer.limitQuantity ? `${DBMgr.getLang(1491 /* 剩余购买次数 */)}： ${max}` : ''
    this.need('btnBuy/icon', Sprite).src = this.price ? smallIconOf(this.price[0]) : ''
    const affordable = this.price?.[1]
      ? Math.floor(user.getItemNum(this.price[0]) / this.price[1])
      : Number.POSITIVE_INFINITY
    this.stepper.reset(Math.max(1, Math.min(affordable, isLimited(offer) ? this.purchasesLeft : MAX_AT_ONCE)), 1)
    return true
  }

  private showTotal(count: number): void {
    const [item = 0, amount = 0] = this.price ?? []
    const total = this.need('btnBuy/num', Label)
    total.text = DBMgr.formatNum(count * amount)
    total.node.color = costColor(item, count * amount, COST_ON_BUTTON)
  }

  private buy(): void {
    const num = this.stepper.value
    const { id, getActivityId } = this.offer
    if (isLimited(this.offer) && num > this.purchasesLeft) TipMgr.langTip(1493 /* 超过了可购买的次数 */)
    else if (this.price && !TipMgr.checkItem(this.price[0], num * this.price[1])) this.hide()
    else if (getActivityId === undefined) this.buyInShop(id, num)
    else this.buyInActivity(getActivityId, id, num)
  }

  private buyInShop(id: number, num: number): void {
    const [item, count] = goodsOf(this.offer)
    const close = this.whileOpen(this.hide)
    Http.send(11302, { id, num }, reply => {
      TipMgr.modifyRewardDataTip([[item, int(count) * num]], reply.shareResult)
      MsgMgr.emit('SUMMONSHOPUPDATE', reply)
      MsgMgr.emit('UPDATEGOLD')
      this.onBought?.(reply.shopBuyNum ?? { id, buyNum: num })
      close()
    })
  }

  private buyInActivity(activityId: number, id: number, num: number): void {
    this.request(14316, { activityId, id, num }, ({ rewardMap, shareResult, activityShopBuy }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      this.onBought?.(activityShopBuy)
      this.hide()
    })
  }
}
