/*
 * Sells goods for the currencies of the hunt, in two tabs. The board that opens the window gives
 * the layer, which decides along with the player's level what is unlocked; the purchases are
 * requested separately, and goods appear once they are known. A tap goes to buy(), which leaves
 * priced goods to the purchase popup and sends for free ones itself. Both ways end in record(),
 * which renews the limit on the rows of that article.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { colorOffer } from '#common/prices.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Button, Label, type Node, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ActivityShopInfo } from '#modules/shop/activityShop.ts'
import { currentLimitText } from '#modules/shop/limitText.ts'
import { goodsOf, Limit, priceOf } from '#modules/shop/rules.ts'
import type { Purchases } from '#modules/shop/ShopModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import type { HuntBoard } from './messages.ts'
import { HUNT_TEMPLATE } from './rules.ts'

type Goods = Row<'activityShopDB'>

const ACTIVITY_SHOP = -1
/** Of goods without a limit so many are offered at once. */
const MOST_AT_ONCE = 99
/** What `limitLevel` asks for, by `type`. */
const Needs = { USER_LEVEL: 1, LAYER: 3 } as const

/** Sells goods for what is dug up on the board, each tab for one of its currencies. */
export class ActivityTreasureHuntingShop extends UIBase {
  private layerId = 0
  private activityId = 0
  private tab = 1
  /**
   * Undefined until the first answer; tab changes and new boards wait for it, as limits drawn
   * without it would count everything as unbought.
   */
  private purchases: ActivityShopInfo['activityShopBuyMap'] | undefined
  private readonly tabs = this.need('cebian').children
  private readonly rows = new BoundRows<Goods>(this.need('scrollview/view/content'), (row, goods) =>
    onRequestTap(row.need('pulic_btn_yellow'), () => this.buy(goods())),
  )

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ACTICITYTREASUREHUNTINGSHOP', this.takeBoard)
    this.hear('HUNTBOARDLOADED', board => {
      // A new board can bring a higher layer, so the locks have to be drawn again.
      if (this.takeBoard(board) && this.purchases) this.showGoods()
    })
    this.tap('blackBg', this.hide)
    // The number is read from the node's name: "btn2" without its first three letters gives 2.
    for (const tab of this.tabs) this.tap(tab, () => this.chooseTab(Number(tab.name.slice(3))))
  }

  private takeBoard({ layerId }: HuntBoard): boolean {
    this.layerId = layerId
    this.activityId = ActivityModel.getTemplateCurActivity(HUNT_TEMPLATE) ?? 0
    // False without a running hunt, whose id falls back to 0.
    return this.activityId > 0
  }

  override start(): void {
    this.showTabs()
    this.flushData()
  }

  override flushData(): void {
    this.request(14315, { activityId: this.activityId }, ({ activityShopBuyMap }) => {
      // A copy of its own; record() later replaces it by a new object rather than writing into it.
      this.purchases = { ...activityShopBuyMap }
      this.showGoods()
    })
  }

  private chooseTab(tab: number): void {
    if (tab === this.tab) return
    this.tab = tab
    this.showTabs()
    if (this.purchases) this.showGoods()
  }

  private showTabs(): void {
    for (const tab of this.tabs) showEdgeTab(tab, 'lb', tab.name === `btn${this.tab}`, 'selected')
  }

  /** The second tab has all that isn't sold for the first currency, also what is free. */
  private showGoods(): void {
    // Free goods have no price, so the comparison fails for them and they land in the second tab.
    const isForShards = (goods: Goods) => priceOf(goods, undefined)?.[0] === ItemEnums.HUANGJING
    const goods = (DBMgr.activityShopMap[this.activityId] ?? []).filter(one => isForShards(one) === (this.tab === 1))
    this.rows.fill(goods, (row, one) => this.showRow(row, one))
  }

  private showRow(row: Node, goods: Goods): void {
    const [item, count] = goodsOf(goods)
    const price = priceOf(goods, undefined)
    const view = ItemView.in(row.need('content'))
    Object.assign(view, { id: item, num: count })
    row.need('lb_1', Label).text = view.base?.name ?? ''
    row.need('discount').active = goods.discount > 0
    row.need('discount/lb_1', Label).text = `${goods.discount}${DBMgr.getLang(1220 /* 折 */)}`
    // A missing price means the article is free: it changes the button's colour and shows the free
    // label in place of icon and amount.
    colorOffer(row.need('pulic_btn_yellow'), price === undefined)
    row.need('pulic_btn_yellow/price').active = price !== undefined
    row.need('pulic_btn_yellow/free').active = price === undefined
    if (price) {
      row.need('pulic_btn_yellow/price/icon', Sprite).src = smallIconOf(price[0])
      row.need('pulic_btn_yellow/price/lab_price', Label).text = price[1]
    }
    row.need('lock').active = !this.isAvailable(goods)
    row.need('lock/lb_1', Label).text = lockText(goods)
    this.showLimit(row, goods)
  }

  /**
   * Being locked goes first: such goods show neither limit nor sold-out mark, and their button is
   * off. record() calls this alone after a purchase, since the rest of the row doesn't change with
   * it.
   */
  private showLimit(row: Node, goods: Goods): void {
    const isAvailable = this.isAvailable(goods)
    const isSoldOut = this.leftOf(goods) <= 0
    row.need('lb_2').active = isAvailable && goods.limitType > 0
    row.need('lb_2', Label).text = currentLimitText(goods.limitType, this.boughtOf(goods), goods.limitQuantity)
    row.need('out').active = isAvailable && isSoldOut
    row.need('pulic_btn_yellow', Button).interactable = isAvailable && !isSoldOut
  }

  /**
   * The layer is that of the last board received, not one reached since. Goods of any other type
   * are never available.
   */
  private isAvailable({ type, limitLevel }: Goods): boolean {
    if (type === Needs.USER_LEVEL) return UserModel.instance.userLv >= limitLevel
    return type === Needs.LAYER && this.layerId >= limitLevel
  }

  private boughtOf = ({ id }: Goods): number => this.purchases?.[id]?.buyNum ?? 0

  private leftOf(goods: Goods): number {
    // With a limit of 5 and 2 bought, 3 are left; unlimited goods stay at 99 however many were
    // bought.
    return goods.limitType === Limit.NONE ? MOST_AT_ONCE : goods.limitQuantity - this.boughtOf(goods)
  }

  private buy(goods: Goods): void {
    const left = this.leftOf(goods)
    // Checked again at the tap, as nothing here relies on the button having been switched off.
    if (!this.isAvailable(goods) || left <= 0) return
    const record = this.whileOpen(this.record)
    if (priceOf(goods, undefined)) {
      // The popup gets the number left as its bound, and record to call with the purchase.
      TipMgr.buyItem(ACTIVITY_SHOP, goods.id, left, record)
      return
    }
    Http.send(11302, { id: goods.id, num: 1 }, ({ itemNumMap, shopBuyNum }) => {
      TipMgr.modifyRewardDataTip(goods.commodity)
      UserModel.instance.updateItem(itemNumMap)
      // Sent after updateItem, because the board reads the new count from UserModel on hearing it.
      // Standing outside record, it doesn't depend on this window still being open.
      MsgMgr.emit('UPDATEHUANGCHAN')
      if (shopBuyNum) record(shopBuyNum)
    })
  }

  private record(purchase: Purchases): void {
    this.purchases = { ...this.purchases, [purchase.id]: purchase }
    // The rows stay in place; an article that is now sold out is marked, not removed.
    for (const [row, goods] of this.rows.shown) if (goods.id === purchase.id) this.showLimit(row, goods)
    MsgMgr.emit('UPDATEHUANGCHAN')
  }
}

/**
 * Types other than the user level get the text about the layer.
 */
function lockText({ type, limitLevel }: Goods): string {
  return type === Needs.USER_LEVEL
    ? DBMgr.getLang(1269 /* …级解锁 */, limitLevel)
    : DBMgr.getLang(1913 /* 寻宝达到…层后解锁 */, limitLevel)
}
