/*
 * Shows the player's running gift offers one at a time and lets him page between them. Two page
 * nodes take turns: index says which is in front, idIndex which offer it shows. Data flows from
 * limitGiftModel through updateView, which keeps the place in the list, to refreshItem, which
 * picks the layout for a single product, a chain or nothing. Purchases and expired countdowns emit
 * REFRESHLIMITEDPACKAGE, which leads back to updateView. Scrolling a chain is planned first and
 * carried out later, so that it can wait for the reward to be seen.
 */
import { Countdown } from '#common/Countdown.ts'
import { clone, Label, type Node, ScrollView, Skeleton, Sprite, stage, tween } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Layer } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GiftOffer } from '#model/LoginSnapshot.ts'
import { showBigFigure } from '#modules/hero/heroLooks.ts'
import { artifactPicture } from '#modules/weaponSummon/looks.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { buyProduct, showBuyButton } from './buyProduct.ts'
import { type ChainEntry, contentsOf, type Product } from './chain.ts'
import { limitGiftModel } from './limitGiftModel.ts'

const SLIDE_SECONDS = 0.3
const SCROLL_SECONDS = 0.3
/** By then the list has its cells. */
const SCROLL_DELAY_SECONDS = 0.01
/** From one row of products to the next. */
const ROW_HEIGHT = 199
const PRODUCTS_IN_ROW = 2

/** The player's gifts that run out, a page for each. */
export class limitGift extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private giftList: readonly GiftOffer[] = []
  /**
   * Position in giftList, not a gift id; it must be moved along whenever the list changes.
   */
  private idIndex = 0
  private readonly pages: readonly [Node, Node]
  /** The page in front. */
  private index: 0 | 1 = 0
  /** No page is sliding. */
  private isClick = true
  /** The chain in view has not been scrolled to its next product yet. */
  private isSetPos = true
  /**
   * The planned scroll, waiting for scrollToNext; a newer plan replaces it.
   */
  private call: (() => void) | undefined

  constructor() {
    super()
    const first = this.need('item1')
    // Cloned before anything is shown, so both pages have the same nodes and either can be in
    // front. The copy waits one stage width to the right, switched off.
    const second = clone(first)
    second.name = 'item2'
    second.x = stage.width
    second.active = false
    this.node.add(second)
    this.pages = [first, second]
    // The second page is added last and would otherwise cover the arrows.
    for (const arrow of ['leftBtn', 'rightBtn']) this.need(arrow).z = 1
  }

  override init(): void {
    this.updateView()
    this.hear('REFRESHLIMITEDPACKAGE', this.updateView)
    this.hear('REFRESHLIMITEDPACKAGEITEM', this.planScroll)
    this.hear('REFRESHLIMITGIFTPOS', this.scrollToNext)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('leftBtn', () => this.turnPage(-1))
    this.tap('rightBtn', () => this.turnPage(1))
    // Bound on both pages, while the handler reads curData and so buys from the offer in front.
    for (const page of this.pages) this.tapRequest(page.need('type1/btn'), this.buyGiftHandler)
  }

  private get page(): Node {
    return this.pages[this.index]
  }

  private get curData(): GiftOffer | undefined {
    return this.giftList[this.idIndex]
  }

  private updateView(withoutWaiting = false): void {
    // Must be read before giftList is replaced, as curData looks into that list.
    const shownId = this.curData?.id
    this.giftList = limitGiftModel.getList(withoutWaiting)
    // a gift that comes or goes must not push the shown one aside
    const index = this.giftList.findIndex(({ id }) => id === shownId)
    // If the third offer is in view and the first runs out, idIndex goes from 2 to 1 and the same
    // offer stays. If the shown one is gone, its place is kept while the list still reaches it,
    // else the first offer is shown.
    if (index >= 0) this.idIndex = index
    else if (this.idIndex >= this.giftList.length) this.idIndex = 0
    for (const [name, place] of [
      ['leftBtn', this.idIndex - 1],
      ['rightBtn', this.idIndex + 1],
    ] as const) {
      // Beyond either end there is no neighbour, which hides the arrow.
      const neighbour = this.giftList[place]
      this.need(name).active = neighbour !== undefined
      this.need(name).need('red').active = limitGiftModel.getGiftRedPoint(neighbour)
    }
    this.refreshItem()
  }

  private refreshItem(): void {
    const { page, curData: gift } = this
    // giftId selects the products of the chain, while id names the set that the offer belongs to.
    const chain = gift ? limitGiftModel.getlimitGiftList(gift.giftId, gift.id) : []
    const [first] = chain
    page.need('type1').active = chain.length === 1
    page.need('type2').active = chain.length > 1
    page.need('nothing').active = !chain.length
    // The check on sort also tells the type checker that first is a real product and not the blank
    // place that fills up an odd chain.
    if (!gift || first?.sort === undefined) {
      // Stopped before the text is written, or a countdown still running on this label would
      // overwrite it.
      Countdown.stop(page.need('time'))
      page.need('time', Label).text = '点击空白处关闭'
      return
    }
    if (chain.length === 1) this.showProduct(first, gift.id)
    else this.showChain(chain, first, gift)
    Countdown.start(page.need('time'), gift.endTime, {
      format: seconds => (seconds > 0 ? `${Tool.formatDate(seconds * SECOND_MS)}后礼包消失` : ''),
      ended: () => MsgMgr.emit('REFRESHLIMITEDPACKAGE', true),
    })
  }

  private showTexts(layout: Node, { label, discount, giftTips }: Product): void {
    // Closing the window sets the flag back to true, so a tip that was switched off returns at the
    // next opening.
    const tip = limitGiftModel.isShowGiftTip ? giftTips : ''
    layout.need('label', Label).text = label
    layout.need('discount/lb', Label).text = discount
    layout.need('discount').active = discount !== ''
    layout.need('dk_lb_tishi').active = tip !== ''
    layout.need('dk_lb_tishi/giftTips', Label).text = tip
  }

  private showProduct(product: Product, setId: number): void {
    const layout = this.page.need('type1')
    this.showTexts(layout, product)
    layout.need('name', Label).text = product.name
    layout.need('background', Sprite).src = `icon/${product.background}`
    GameTool.updateItems(layout.need('wupin'), contentsOf(product, setId))
    showBuyButton(layout.need('btn'), product)
  }

  private showChain(chain: readonly ChainEntry[], first: Product, { id }: GiftOffer): void {
    const layout = this.page.need('type2')
    this.showTexts(layout, first)
    this.showFeatured(layout, DBMgr.row('TimeLimitedGiftSetDB', id)?.trendsData ?? 0)
    layout.need('scrollView', UIScrollView<ChainEntry>).setDataList(chain)
    this.planScroll()
    // On a new page the scroll happens at once. On later refreshes of the same page the plan stays
    // in call until REFRESHLIMITGIFTPOS arrives.
    if (this.isSetPos) this.scrollToNext()
    this.isSetPos = false
  }

  /** The row of the next product is to be the second one in view. */
  private planScroll(): void {
    // buyNum counts the products already taken, two to a row. With 5 taken the next is in row 2,
    // counted from 0, so the list scrolls to row 1, at y = 199. Up to 3 taken, it stays at the
    // top.
    const row = Math.max(0, Math.floor((this.curData?.buyNum ?? 0) / PRODUCTS_IN_ROW) - 1)
    // Held by the closure, so the scroll goes to the page it was planned for even if another has
    // come to the front.
    const list = this.page.need('type2/scrollView', ScrollView)
    this.call = () =>
      this.scheduleOnce(() => list.scrollTo({ y: row * ROW_HEIGHT }, SCROLL_SECONDS), SCROLL_DELAY_SECONDS)
  }

  private showFeatured(layout: Node, item: Num): void {
    const { type, param } = DBMgr.data.itemsDB[item] ?? {}
    // A hero item names its RoleDB row in the first param; without such a row the figure stays
    // hidden.
    const hero = type === ItemTypeEnums.ROLE ? DBMgr.row('RoleDB', param?.[0] ?? 0) : undefined
    layout.need('hero').active = hero !== undefined
    if (hero) showBigFigure(layout.need('hero', Skeleton), hero)
    layout.need('weapon').active = type === ItemTypeEnums.WEAPON
    layout.need('weapon', Sprite).src = type === ItemTypeEnums.WEAPON ? artifactPicture(item) : ''
    // Stands in when the set features no item, that is, for id 0.
    layout.need('commonIcom').active = !item
  }

  /** Brings the next product into view: at once on a new page, after a purchase when its reward was seen. */
  private scrollToNext(): void {
    this.call?.()
    // Cleared so that a repeated event does not scroll again.
    this.call = undefined
  }

  private buyGiftHandler(): void {
    if (!this.isClick) return
    const { curData: gift } = this
    const [product] = gift ? limitGiftModel.getGiftList(gift.giftId) : []
    // The window passes itself as seller, so no payment begins if it was closed while the order
    // was under way.
    if (gift && product) void buyProduct(this, gift.id, product.id, () => MsgMgr.emit('REFRESHLIMITEDPACKAGE', true))
  }

  private turnPage(way: 1 | -1): void {
    // Refuses a turn while a page slides or where no offer lies that way; a second slide would
    // move the two nodes against each other.
    if (!this.isClick || !this.giftList[this.idIndex + way]) return
    this.isClick = false
    this.isSetPos = true
    const last = this.page
    tween(last)
      .to(SLIDE_SECONDS, { x: -way * stage.width })
      .start()
    // Both must change before updateView below, which fills whichever page is then in front and
    // leaves the outgoing one as it was.
    this.index = this.index ? 0 : 1
    this.idIndex += way
    this.page.active = true
    // For way 1 the new page enters from the right while the old one leaves to the left; -1
    // mirrors this.
    this.page.x = way * stage.width
    tween(this.page)
      .to(SLIDE_SECONDS, { x: 0 })
      .call(() => {
        // Switched off only once the slide is over, so the old page remains visible on its way
        // out.
        last.active = false
        this.isClick = true
      })
      .start()
    this.updateView()
  }

  override hide(): void {
    // The model outlives the window, so its flag and temporary list are reset here for the next
    // opening.
    limitGiftModel.isShowGiftTip = true
    limitGiftModel.tempGiftList = {}
    super.hide()
  }
}
