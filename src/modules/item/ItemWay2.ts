/*
 * Lists the sources of one item and lets the player act on them without leaving. ITEMWAY2 brings
 * an item id; showSources ties the taps to the rows, then updateView writes what can change, such
 * as counts, prices and which button is live. Using an item asks a question through UIMgr, and
 * buying does so unless the player's tip flag skips it; the answers come back as events. Between
 * question and answer the chosen goods wait in a field, which buy reads.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Item } from '#modules/newbag/items.ts'
import type { Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { shopOffer, showItemHead, showPrice, type Way, WayType, waysOf } from './sources.ts'

declare module '#types' {
  interface Events {
    /**
     * Whatever item id arrives is looked up in itemsDB; an id without a row opens nothing, as
     * showSources then returns false.
     */
    ITEMWAY2: [stamina: Num]
    /** The labyrinth's two questions, and their answers. */
    CHAOSLABYRINTHUSEITEMTIP: [item: Num]
    CHAOSLABYRINTHUSEITEMCB: []
    CHAOSLABYRINTHBUYITEMTIP: [price: [item: number, amount: number]]
    /**
     * The number is not read by buy: which goods are meant is known from the purchase field alone.
     */
    CHAOSLABYRINTHBUYITEMTIPCB: [stamina?: number]
  }
}

/**
 * Buttons come in pairs. The name ending in 1 is shown in place of its twin while the source
 * cannot be used.
 */
const BUTTONS = ['btnUse', 'btnUse1', 'btnBuy', 'btnBuy1', 'btnGo', 'btnGo1']

/** Where the labyrinth's stamina is to be had; it can be bought or made from an item on the spot. */
export class ItemWay2 extends UIBase {
  private readonly rows = this.need('scrollView/view/content')
  /**
   * Set in showSources before updateView, which reads it without a check.
   */
  private item!: Item
  /** The goods whose button was tapped last. */
  private purchase: { id: number; button: Node } | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ITEMWAY2', this.showSources)
    this.tap('dk_common_menhei80', this.hide)
    this.hear('CHAOSLABYRINTHUSEITEMCB', this.updateView)
    this.hear('CHAOSLABYRINTHBUYITEMTIPCB', this.buy)
    this.hear('COMMONITEMCHANGE', this.updateHuobi)
  }

  private showSources(id: Num): boolean {
    const item = DBMgr.row('itemsDB', id)
    if (!item) return false
    this.item = item
    // The setting parses into a list of lists. The first number of the first entry is the item
    // whose icon is shown, or 0 where there is none.
    const [stamina = 0] = Tool.str2Array(DBMgr.setting('CHAOSLABYRINTH_PHYSICAL'))[0] ?? []
    this.need('huobi').x += edgeShift()
    this.need('huobi/icon2', Sprite).src = smallIconOf(stamina)
    // Taps are bound here and not in updateView, which runs again after each purchase and needs to
    // change only the looks.
    fillRows(this.rows, waysOf(item), (row, way) => this.bindRow(row, way))
    this.updateView()
    return true
  }

  private bindRow(row: Node, way: Way): void {
    this.tap(row.need('btnGo'), () => {
      UserModel.instance.itemWay(way.id)
      // The jump may already have closed this window, so it is hidden only while still valid.
      if (this.valid) this.hide()
    })
    this.tap(row.need('btnUse'), () =>
      UIMgr.dispatch(UIEnums.CHAOSLABYRINTHUSEITEMTIP, 'CHAOSLABYRINTHUSEITEMTIP', itemToUse(way)),
    )
    this.tapRequest(row.need('btnBuy'), () => {
      // Worked out at the tap, so the price and goods are those of this moment and not of the time
      // the row was bound.
      const { id, price } = shopOffer(way)
      // Must be stored before the question is sent, since the answer leads to buy without naming
      // the goods.
      this.purchase = { id, button: row.need('btnBuy') }
      if (!TipMgr.checkItem(...price)) return
      if (SceneModel.chaosLabyrinthTip) this.buy()
      else UIMgr.dispatch(UIEnums.CHAOSLABYRINTHBUYITEMTIP, 'CHAOSLABYRINTHBUYITEMTIP', price)
    })
  }

  /** A new day brings goods that were sold out. */
  override flushData(): void {
    this.updateView()
  }

  updateView(): void {
    const desc = this.need('labView/view/content/lb_3', Label)
    showItemHead(this.item, {
      holder: this.need('wupin'),
      name: this.need('nameLbl', Label),
      owned: this.need('hasLbl', Label),
      desc,
    })
    fillRows(this.rows, waysOf(this.item), showWay)
    this.updateHuobi()
  }

  updateHuobi(): void {
    const user = UserModel.instance
    const cap = DBMgr.setting('CHAOSLABYRINTH_PHYSICAL_RECOBVERYMAX')
    this.need('huobi/label1', Label).text = user.gold
    this.need('huobi/label2', Label).text = `${user.getItemNumFormat(this.item.id)}/${cap}`
  }

  private buy(): void {
    const { purchase } = this
    if (!purchase) return
    this.request(11302, { id: purchase.id, num: 1 }, () => {
      TipMgr.rewardFloatingText([[this.item.id, 1]], purchase.button)
      this.updateView()
    })
  }
}

function itemToUse({ droptype1 }: Way): Num {
  // Takes the id from the first entry: [[5001, 2]] gives 5001, and an empty list gives 0.
  return droptype1[0]?.[0] ?? 0
}

function showWay(row: Node, way: Way): void {
  // Turns on exactly one of the six buttons. For 'btnBuy' with usable false, 'btnBuy1' is on and
  // the other five are off, which also clears what the row showed before.
  const show = (text: string, button: string, usable: boolean) => {
    row.need('descLbl', Label).text = text
    for (const name of BUTTONS) row.need(name).active = name === (usable ? button : `${button}1`)
  }
  if (way.type === WayType.SHOP) {
    const { text, price, isOnSale } = shopOffer(way)
    showPrice(row.need('btnBuy'), price)
    show(text, 'btnBuy', isOnSale)
  } else if (way.type === WayType.USE_ITEM) {
    const owned = UserModel.instance.getItemNum(itemToUse(way))
    show(DBMgr.formatContent(way.desc, [owned]), 'btnUse', owned > 0)
  } else
    show(
      way.desc,
      'btnGo',
      SceneModel.funOpen(way.functionId) && (!way.activeId || ActivityModel.isTemplateActivity(way.activeId)),
    )
}
