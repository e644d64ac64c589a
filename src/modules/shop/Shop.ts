/*
 * Runs the market window: it draws the goods of the chosen tab, sells them and refreshes the
 * weapon page. For ordinary pages updateView lists rows of DBMgr.shopType at once; for the weapon
 * page it asks the server and goes on in showWeapons. Both ways end in showList. Purchases live in
 * ShopModel.rspdData, which must be current before a redraw, since the cells read sold-out marks
 * and remaining counts from it. A refresh may pass through the popup ShopBuyTip, which answers
 * with SHOPBUYTIPHANDLE.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, ScrollView, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { isReached, showGoods } from './goodsCell.ts'
import { type Goods, GUILD_GOODS, isOfferedOn, Limit, priceOf, ShopPage } from './rules.ts'
import { type Purchases, ShopModel } from './ShopModel.ts'
import { SHOP_TABS, type ShopTab } from './tabs.ts'

declare module '#types' {
  interface Events {
    /** Something was bought with the arena's currency, or with the guild's. */
    UPDATEARANEHUOBI: []
    SHOPALCHEMYBUY: []
  }
}

const SHOP_SOUND = 1101
/** Language id, to which the day's race is added. */
const RACE_NAMES = 1434
/** Tabs above this number may lie below the column's edge. */
const LAST_TAB_IN_VIEW = 6
const CHOSEN_TAB = { color: '#c06815', outline: '#fffdb9' }
const OTHER_TAB = { color: '#dcf1ff', outline: '#336681' }

/** The market: goods for ten currencies, a tab for each. */
export class Shop extends UIBase {
  private readonly list = this.need('scrollView', ScrollView)
  private readonly tabColumn = this.need('btns', ScrollView)
  private tab: ShopTab = SHOP_TABS[0]
  private goods: Goods[] = []
  private refreshesLeft = 0
  /**
   * Cells that already have a tap handler; a second one would make one tap buy twice.
   */
  private readonly boundCells = new WeakSet<Node>()

  override init(): void {
    this.popup = Entrance.POP
    // The start method calls guochang itself, after the first updateView.
    this.guochangeAuto = false
    this.tap('title/btn_common_back', this.hide)
    for (const tab of SHOP_TABS) this.tap(this.tabButton(tab), () => this.chooseTab(tab))
    this.tap('huobi/add1', () => TipMgr.getItem(this.tab.currency))
    this.tap('huobi/add2', () => TipMgr.itemWay(ItemEnums.GOLD))
    this.tap('btnZhuanHuan', () => UIMgr.show(UIEnums.WORKSHOPHERO))
    this.tap('btnFenJie', () => UIMgr.show(UIEnums.WORKSHOPYIBAO))
    this.tapRequest('refresh', this.askRefresh)
    this.hear('COMMONITEMCHANGE', this.updateHuobi)
    this.hear('SHOPINFOUPDATE', this.updateView)
    this.hear('SHOPBUYTIPHANDLE', this.refreshWeapons)
  }

  override jump(tabNumber: number): void {
    this.tab = SHOP_TABS.find(({ tab }) => tab === tabNumber) ?? SHOP_TABS[0]
    if (this.isShow) this.updateView()
    this.show()
  }

  override start(): void {
    placeTitle(this.need('title'))
    this.tabColumn.node.x -= edgeShift()
    this.need('huobi').x += edgeShift()
    MsgMgr.emit('SOUND', SHOP_SOUND)
    RedMgr.bindRed(RedMgr.SHOP, this.tabButton(SHOP_TABS[0]).need('red'), UIEnums.SHOP)
    if (this.tab.tab > LAST_TAB_IN_VIEW) this.tabColumn.scrollTo('bottom', 0.1)
    // Without purchases on record the view below is drawn with counts of 0; the reply raises
    // SHOPINFOUPDATE, which draws it again.
    if (!ShopModel.instance.rspdData) ShopModel.instance.rqstInfoDataMap()
    this.updateView()
    this.guochang()
  }

  private tabButton({ tab }: ShopTab): Node {
    return this.tabColumn.content.need(`btn${tab}`)
  }

  private chooseTab(tab: ShopTab): void {
    // Tabs don't react until the purchases are known. funOpen comes last, so that it is asked only
    // for a real change of tab.
    if (!ShopModel.instance.rspdData || tab === this.tab || !SceneModel.funOpen(tab.feature, true)) return
    this.tab = tab
    // The weapon page fills its list when the server answers; until then the old tab's goods would
    // stay and could be tapped.
    this.showList([])
    this.updateView()
    this.list.scrollTo('top')
  }

  override flushData(): void {
    this.updateView()
  }

  updateView(): void {
    const { page } = this.tab
    // Before the first answer the day counts as 1. The day also picks the race's name: day 3 reads
    // language id 1434 + 3 = 1437.
    const loopDay = ShopModel.instance.rspdData?.loopDay ?? 1
    const isWeapons = page === ShopPage.WEAPONS
    const isHeroes = page === ShopPage.HEROES
    this.paintTabs()
    this.need('refresh').active = this.need('btnFenJie').active = isWeapons
    this.need('btnZhuanHuan').active = isHeroes
    this.need('tip').active = isWeapons || isHeroes
    this.need('tip/lb', Label).text = isWeapons
      ? DBMgr.getLang(1737 /* 每日5点自动刷新，分… */)
      : DBMgr.getLang(1736 /* 今日出售…英雄，每日… */, DBMgr.getLang(RACE_NAMES + loopDay))
    if (isWeapons) return void this.request(13752, {}, this.showWeapons)
    // Goods with a lifetime limit vanish once sold out; others stay in the list and are drawn as
    // sold out.
    const isGone = ({ id, limitType }: Goods) => limitType === Limit.LIFETIME && ShopModel.instance.isSellOutShop(id)
    this.showList(DBMgr.shopType[page]?.filter(goods => !isGone(goods) && isOfferedOn(goods, loopDay)) ?? [])
  }

  private paintTabs(): void {
    for (const tab of SHOP_TABS) {
      const button = this.tabButton(tab)
      const { color, outline } = tab === this.tab ? CHOSEN_TAB : OTHER_TAB
      button.need('selected').active = tab === this.tab
      button.need('bg').active = tab !== this.tab
      for (const letter of ['lb1', 'lb2']) {
        button.need(letter).color = color
        button.need(letter, Label).outline = outline
      }
    }
    this.updateHuobi()
  }

  updateHuobi(): void {
    this.need('huobi/icon1', Sprite).src = smallIconOf(this.tab.currency)
    this.need('huobi/label1', Label).text = UserModel.instance.getItemNumFormat(this.tab.currency)
    this.need('huobi/label2', Label).text = UserModel.instance.formatGold
  }

  private showList(goods: Goods[]): void {
    // Goods whose level is reached come first, then the lower sort: a reached one with sort 9
    // stands before a locked one with sort 2.
    this.goods = goods.toSorted((a, b) => Number(isReached(b)) - Number(isReached(a)) || a.sort - b.sort)
    fillRows(this.list.content, this.goods, (cell, one, index) => {
      showGoods(cell, one)
      // The goods are looked up at the tap, not when the cell is bound, so a cell that is drawn
      // again for another list buys what it shows now.
      if (!this.boundCells.has(cell)) this.tapRequest(cell, () => this.buy(this.goods[index]))
      this.boundCells.add(cell)
    })
  }

  private showWeapons({ usedRefreshNum, itemList }: Answer<13752>): void {
    // The player may have changed tabs while the answer was on its way.
    if (this.tab.page !== ShopPage.WEAPONS) return
    const most = int(DBMgr.setting('SHENCUI_SHOP_PAYMENGT'))
    this.refreshesLeft = most - usedRefreshNum
    this.need('refresh/count/left', Label).text = this.refreshesLeft
    this.need('refresh/count/left').color = this.refreshesLeft === 0 ? '#ff4b4b' : '#bbff7e'
    this.need('refresh/count/most', Label).text = `/${most}`
    // Ids without a row in ShopDB drop out, as flatMap adds nothing for an empty array.
    this.showList(itemList?.flatMap(id => DBMgr.row('ShopDB', id) ?? []) ?? [])
  }

  private askRefresh(): void {
    if (this.refreshesLeft <= 0) TipMgr.langTip(1738 /* 今日刷新次数已用完 */)
    else if (SceneModel.shopBuytip) UIMgr.dispatch(UIEnums.SHOPBUYTIP, 'SHOPBUYTIP')
    else this.refreshWeapons()
  }

  private refreshWeapons(): void {
    const draw = this.whileOpen(this.showWeapons)
    Http.send(13753, {}, reply => {
      // Stored first, as draw fills cells that read their remaining counts from it.
      ShopModel.instance.rspdData = reply.shopInfoResult
      draw(reply)
    })
  }

  private buy(goods: Goods | undefined): void {
    // A cell bound earlier may have no goods at its index once the list is shorter.
    if (!goods) return
    const { id, type, limitLevel, commodity } = goods
    const redraw = this.whileOpen(this.updateView)
    const finish = (purchases?: Purchases) => finishPurchase(goods, purchases, redraw)
    if (!isReached(goods))
      TipMgr.showTip(
        type === GUILD_GOODS
          ? DBMgr.getLang(1495 /* 仙盟达到…级后可购买 */, limitLevel)
          : DBMgr.getLang(1228 /* 达到…级后可购买 */, limitLevel),
      )
    else if (ShopModel.instance.isSellOutShop(id)) TipMgr.langTip(1555 /* 该商品已售罄 */)
    else if (priceOf(goods, undefined)) TipMgr.buyItem(0, id, ShopModel.instance.getLeftCountById(id), finish)
    else {
      // Goods without a price skip the quantity popup and are taken one at a time.
      Http.send(11302, { id, num: 1 }, ({ itemNumMap, shopBuyNum }) => {
        TipMgr.showItems(commodity)
        UserModel.instance.updateItem(itemNumMap)
        finish(shopBuyNum)
      })
    }
  }
}

/**
 * Ends both ways of buying, the free one and the one through the popup. The new count enters the
 * map before redraw, or the cell would still show the old one. On the weapon page redraw asks the
 * server for the list again.
 */
function finishPurchase({ id, shopId }: Goods, purchases: Purchases | undefined, redraw: () => void): void {
  const info = ShopModel.instance.rspdData
  if (info && purchases) info.shopBuyNumMap = { ...info.shopBuyNumMap, [id]: purchases }
  redraw()
  if (shopId === ShopPage.ARENA) MsgMgr.emit('UPDATEARANEHUOBI')
  if (shopId === ShopPage.GUILD) MsgMgr.emit('SHOPALCHEMYBUY')
  AttMgr.updateFight()
}
