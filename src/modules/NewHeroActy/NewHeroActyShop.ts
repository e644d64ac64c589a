/*
 * Sells the goods of the event's shop activity. The goods are looked up once, when the page is
 * built, and the purses show the currencies they cost. load fetches the bought counts and then
 * fills the list; a purchase comes in as an event, passes through a buying tip, and its reply is
 * merged into the stored counts.
 */
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { Answer } from '#types'
import { int } from '#utils/num.ts'
import { EventPage } from './EventPage.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'
import { bindPurses, showPurses } from './purses.ts'

export type EventGoods = Row<'activityShopDB'>

declare module '#types' {
  interface Events {
    /** Asks how many of the event's goods the player buys. */
    NEWHEROACTYSHOPBUY: [goods: EventGoods]
  }
}

/** The event's shop. As a window of its own it closes with the event; its page stays, since the next run follows at once. */
export class NewHeroActyShop extends EventPage {
  /**
   * Has to stand before the goods, as fields are initialised in order and the goods are looked up
   * by it.
   */
  protected readonly activityId = NewHeroActyModel.getShopActyId()
  private readonly goods = (DBMgr.activityShopMap[this.activityId] ?? []).toSorted((a, b) => a.sort - b.sort)
  /**
   * Takes the item of each first price entry. A falsy result becomes [], which flatMap drops, and
   * the Set removes repeats: items 5, 5 and no price give [5].
   */
  private readonly currencies = [...new Set(this.goods.flatMap(({ price }) => int(price[0]?.[0]) || []))]
  private readonly list = this.need('scrollView', UIScrollView)

  override init(): void {
    super.init()
    this.hear('NEWHEROACTYSHOPBUY', goods =>
      TipMgr.activityShopBuyTip(this.activityId, goods, reply => this.take(goods, reply)),
    )
    this.hear('COMMONITEMCHANGE', this.showCurrencies)
    bindPurses(this.need('huobi'), this.currencies)
  }

  override onLoad(): void {
    super.onLoad()
    this.showCurrencies()
  }

  protected load(): void {
    this.request(14315, { activityId: this.activityId }, reply => {
      NewHeroActyModel.shopRspdData = { activityShopBuyMap: {}, ...reply }
      this.list.setDataList(this.goods)
    })
  }

  protected override timeIsUp(): void {
    if (this.isWindow) this.hide()
  }

  private showCurrencies(): void {
    showPurses(this.need('huobi'), this.currencies)
  }

  private take({ id }: EventGoods, { activityShopBuy }: Answer<14316>): void {
    const { shopRspdData } = NewHeroActyModel
    // Replaces the entry of the goods just bought and keeps the others.
    if (shopRspdData) shopRspdData.activityShopBuyMap = { ...shopRspdData.activityShopBuyMap, [id]: activityShopBuy }
    // The reply may come after the page is gone; the count is still stored, but the list is left
    // alone.
    if (this.valid) this.list.flush()
  }
}
