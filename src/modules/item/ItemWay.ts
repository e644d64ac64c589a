/*
 * Lists the sources of an item, with buttons that lead to them or buy at once, and a paid offer if
 * the item has one. The `ITEMWAY` event brings the id; `showSources` keeps the item, and
 * `flushData` draws everything from it, so it can run again by itself. Rows are drawn by `showWay`
 * and their taps bound by `bindWay`. On closing, other windows are told by events what may have
 * changed.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Item } from '#modules/newbag/items.ts'
import type { Num } from '#types'
import { BoundRows } from '#utils/BoundRows.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { ItemOffer } from './ItemOffer.ts'
import { shopOffer, showItemHead, showPrice, type Way, WayType, waysOf } from './sources.ts'

declare module '#types' {
  interface Events {
    /** A paid offer was ordered from an item's sources. */
    UPDATEGIFTBAG: []
  }
}

/** Where an item is to be had. */
export class ItemWay extends UIBase {
  protected override layer = Layer.MAIN
  private readonly info = this.need('group/info')
  private readonly offer = this.need('group/actys', ItemOffer)
  /**
   * `bindWay` receives a function and not the way itself, so a tap asks for the way at that
   * moment, also after the rows were filled anew.
   */
  private readonly rows = new BoundRows<Way>(this.info.need('scrollview/view/content'), (row, way) =>
    this.bindWay(row, way),
  )
  /**
   * Has no value until `showSources` has found a row, and `flushData` relies on it.
   */
  private item!: Item

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ITEMWAY', this.showSources)
    this.tap('group/info/pulic_btn_close', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    // The payment may be confirmed after this window has gone, hence the check.
    this.offer.onPaid = () => this.valid && this.hide()
  }

  private showSources(id: Num): boolean {
    const item = DBMgr.row('itemsDB', id)
    // An unknown id leaves the window as it was and reports that there is nothing to show.
    if (!item) return false
    this.item = item
    this.need('huobi').x += edgeShift()
    this.flushData()
    return true
  }

  /** A new day brings goods and offers that were sold out. */
  override flushData(): void {
    const { info, item } = this
    showItemHead(item, {
      holder: info.need('wupin'),
      name: info.need('lb_2', Label),
      owned: info.need('lb_4', Label),
      desc: info.need('labView/view/content/lb_3', Label),
    })
    if (item.id === ItemEnums.CHOUKA) this.showCurrency()
    // Open ways come first. The sort is stable, so each group keeps its order: closed A, open B,
    // closed C become B, A, C.
    const ways = waysOf(item).sort((a, b) => Number(isOpen(b)) - Number(isOpen(a)))
    this.rows.fill(ways, showWay)
    info.need('nothing').active = ways.length === 0
    // The offer depends on the player, so it is asked for and appears after the rest; items
    // without `goodieBagType` cause no request.
    if (item.goodieBagType?.length) this.request(15420, { itemId: item.id }, reply => this.offer.show(reply))
  }

  private showCurrency(): void {
    const bar = this.need('huobi')
    bar.active = true
    bar.need('icon2', Sprite).src = smallIconOf(this.item.id)
    bar.need('label1', Label).text = UserModel.instance.gold
    bar.need('label2', Label).text = UserModel.instance.getItemNumFormat(this.item.id)
  }

  private bindWay(row: Node, way: () => Way): void {
    // The tip follows only if the function is open. On a row that shows its lock, this means that
    // the activity behind it is not running.
    this.tap(row.need('lock'), () => SceneModel.funOpen(way().functionId, true) && TipMgr.langTip(1271 /* 暂未开放 */))
    this.tap(row.need('btnGo'), () => {
      this.hide()
      UserModel.instance.itemWay(way().id)
    })
    this.tap(row.need('btnBuy1'), () => {
      // The offer is read at the tap, so price and remaining number are not those from when the
      // row was bound.
      const { id, left, price } = shopOffer(way())
      this.hide()
      if (TipMgr.checkItem(...price)) TipMgr.buyItem(0, id, left)
    })
  }

  override hide(): void {
    if (this.offer.node.active) MsgMgr.emit('UPDATENEWBAG')
    if (this.offer.wasOrdered) MsgMgr.emit('UPDATEGIFTBAG')
    super.hide()
  }
}

function showWay(row: Node, way: Way): void {
  const offer = way.type === WayType.SHOP ? shopOffer(way) : undefined
  // One button of four is visible. A shop way gets `btnBuy1` while on sale and `btnBuy2`
  // otherwise; any other way gets `btnGo` or `lock`.
  const shown = offer ? (offer.isOnSale ? 'btnBuy1' : 'btnBuy2') : isOpen(way) ? 'btnGo' : 'lock'
  for (const button of ['btnGo', 'lock', 'btnBuy1', 'btnBuy2']) row.need(button).active = button === shown
  row.need('lb_1', Label).text = offer?.text ?? way.desc
  // A way that needs an activity, and whose function is closed as well, gets the first text; other
  // locked ways get the second.
  const awaitsBoth = way.activeId > 0 && !SceneModel.funOpen(way.functionId)
  row.need('lock/lb_2', Label).text = awaitsBoth ? DBMgr.getLang(1314 /* 未解锁 */) : DBMgr.getLang(1271 /* 暂未开放 */)
  if (offer) showPrice(row.need('btnBuy1'), offer.price)
}

function isOpen({ type, functionId, activeId }: Way): boolean {
  // Shop ways count as open even when not on sale, so they are sorted among the open ones.
  if (type === WayType.SHOP) return true
  // An `activeId` of 0 means that no activity is needed and the function alone decides.
  return SceneModel.funOpen(functionId) && (!activeId || ActivityModel.isTemplateActivity(activeId))
}
