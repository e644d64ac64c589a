import { COST_ON_BUTTON, paintCost, smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { PLAIN_STEPPER, Stepper } from '#common/Stepper.ts'
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { MAX_AT_ONCE } from '#modules/newbag/items.ts'
import { goodsOf, isLimited, type Offer, priceOf } from './rules.ts'

export const PICKER_STEPPER = { ...PLAIN_STEPPER, box: 'editbox' }

/** Base of the popups that ask how many of some goods the player buys. */
export abstract class QuantityPicker extends UIBase {
  protected override layer = Layer.TOP
  protected readonly stepper = new Stepper(this.node, PICKER_STEPPER)
  protected price: [item: number, amount: number] | undefined

  /** Shows the goods, with so many of them chosen. */
  protected abstract draw(count: number): void
  protected abstract buy(): void

  override init(): void {
    this.popup = Entrance.ZOOM
    this.stepper.onChange = count => this.showTotal(count)
    this.stepper.onLimit = end =>
      end === 'max' ? TipMgr.langTip(1243 /* 已达到最大数量 */) : TipMgr.langTip(1244 /* 至少选择1个 */)
    this.tap('max1', () => this.stepper.reset(this.stepper.max, 1))
    this.tap('max2', () => this.stepper.reset(this.stepper.max))
    this.tapRequest('btnBuy', this.buy)
    for (const name of ['close', 'bg']) this.tap(name, this.hide)
  }

  /** An earlier purchase may only now have been paid and delivered. */
  override flushData(): void {
    this.draw(this.stepper.value)
  }

  /** Answers the largest count that limit and purse allow, which may be 0. */
  protected showGoods(offer: Offer, purchasesLeft: number, chosen: number): number {
    const user = UserModel.instance
    const [item, count] = goodsOf(offer)
    const view = ItemView.in(this.need('item'))
    this.price = priceOf(offer, user.guildSkillMap)
    view.id = item
    view.num = count
    this.need('lb_3', Label).text = view.base?.name ?? ''
    this.need('scrollView/view/content/lb_4', Label).text = view.base?.desc ?? ''
    this.need('lb_5', Label).text = `${DBMgr.getLang(1199 /* 拥有 */)}：${user.getItemNumFormat(item)}`
    this.need('btnBuy/icon', Sprite).src = this.price ? smallIconOf(this.price[0]) : ''
    const affordable = this.price?.[1]
      ? Math.floor(user.getItemNum(this.price[0]) / this.price[1])
      : Number.POSITIVE_INFINITY
    const max = Math.min(affordable, isLimited(offer) ? purchasesLeft : MAX_AT_ONCE)
    this.stepper.reset(Math.max(1, max), chosen)
    return max
  }

  protected showRemaining({ limitQuantity }: Offer, count: number): void {
    this.need('leftLbl', Label).text = limitQuantity ? `${DBMgr.getLang(1491 /* 剩余次数 */)}： ${count}` : ''
  }

  /** Where the player can't pay for the chosen count, he is shown how to get the currency. */
  protected checkPrice(): boolean {
    return !this.price || TipMgr.checkItem(this.price[0], this.stepper.value * this.price[1])
  }

  private showTotal(count: number): void {
    const [item = 0, amount = 0] = this.price ?? []
    const total = this.need('btnBuy/num', Label)
    total.text = DBMgr.formatNum(count * amount)
    paintCost(total.node, item, count * amount, COST_ON_BUTTON)
  }
}
