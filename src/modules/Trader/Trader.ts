/*
 * Runs the shop window of the trader: it fetches the wares, draws them, sells them by slot and has
 * them drawn anew for free or for a price. All of it hangs on `state`, which is undefined until a
 * reply arrives and again after `stopSale`; a tap to buy or refresh then only asks for the wares.
 * Replies to a purchase or a refresh are merged into `state` and end in `afterTrade`, which books
 * the item counts before the window is redrawn.
 */
import { Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showWare } from '#modules/shop/goodsCell.ts'
import { isRecent } from '#utils/isRecent.ts'
import { int } from '#utils/num.ts'
import { paidRefreshes, refreshCost, type TraderState } from './rules.ts'

const TRADER_SOUND = 1100
const REFRESH_GAP_MS = 500
const POWER_DELAY_MS = 100

/** Held by a purchase or a refresh: a purchase only names the slot, so the slots must stay as they are until it is done. */
const tradeLock = {}

/** The travelling trader: six random wares, each to be bought once until they are drawn anew. */
export class Trader extends UIBase {
  private readonly slots = this.need('slots').children
  private readonly question = this.need('ts')
  private state: TraderState | undefined
  private lastRefresh = 0

  override init(): void {
    this.popup = Entrance.POP
    this.guochangeAuto = false
    this.hear('COMMONITEMCHANGE', this.updateView)
    // The server has new wares from this moment on, and a purchase only names the slot.
    this.hear('UPDATEFIVECLOCK', this.stopSale)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('coin/add', () => TipMgr.itemWay(ItemEnums.COIN))
    this.tap('gold/add', () => TipMgr.itemWay(ItemEnums.GOLD))
    for (const [index, slot] of this.slots.entries()) {
      // Locations count from 1 and children from 0, so the first child buys location 1.
      this.tapRequest(slot.need('btn_common_red'), () => this.buy(index + 1), tradeLock)
    }
    this.tapRequest('btn_yysr_shuaxin', this.askRefresh, tradeLock)
    this.tap('ts/area', () => {
      // While this is ticked, `askRefresh` pays without asking. The flag lives in the scene model,
      // so it outlasts this window.
      SceneModel.tradertip = !SceneModel.tradertip
      this.showQuestion(true)
    })
    this.tapRequest('ts/ok', this.payForRefresh, tradeLock)
    for (const name of ['pulic_btn_close', 'cancel', 'blackBg']) this.tap(`ts/${name}`, () => this.showQuestion(false))
  }

  override start(): void {
    const [item, count] = refreshCost()
    MsgMgr.emit('SOUND', TRADER_SOUND)
    RedMgr.bindRed(RedMgr.YUNREFRESH, this.need('btn_yysr_shuaxin/red'), UIEnums.TRADER)
    this.question.need('question/lb', Label).text = DBMgr.getLang(1224 /* 是否花费…仙玉刷新商… */, count)
    this.need('cost/icon', Sprite).src = `icon/${DBMgr.row('itemsDB', item)?.icon}`
    this.need('cost/num', Label).text = count
    this.updateView()
    // The transition ends after a failure too, which would otherwise leave it on the screen.
    Http.track(() => this.requestWares(), this.whileOpen(this.guochang))
  }

  override flushData(): void {
    this.stopSale()
    this.requestWares()
  }

  /** Until the next reply, since the wares may be those of yesterday. Whoever taps meanwhile asks for them. */
  private stopSale(): void {
    this.state = undefined
  }

  private requestWares(): void {
    // Item counts and state are taken over even if the window is gone by then; only the drawing
    // needs living nodes.
    Http.send(11303, {}, reply => {
      UserModel.instance.updateItem(reply.itemNumMap)
      this.state = reply
      if (this.valid) this.updateView()
    })
  }

  updateView(): void {
    const { state } = this
    this.need('coin/lb', Label).text = UserModel.instance.formatCoin
    this.need('gold/lb', Label).text = UserModel.instance.formatGold
    // The balances above are redrawn even without wares; the slots keep their last look until the
    // next reply.
    if (!state) return
    // Paid refreshes left, out of the total: with 10 usual ones, 2 extra and 3 used it reads 9/12.
    this.need('cd/time', Label).text = `${paidRefreshes(state) - state.payNum}/${paidRefreshes(state)}`
    this.need('cost').active = state.freeNum <= 0
    this.need('free', Label).text = state.freeNum > 0 ? `免费 ${state.freeNum} 次` : ''
    for (const [index, slot] of this.slots.entries()) {
      const { ware, isBought } = this.wareAt(index + 1)
      slot.active = ware !== undefined
      if (ware) showWare(slot, ware, priceOf(ware))
      slot.need('lock').active = isBought
    }
  }

  private wareAt(location: number) {
    const slot = this.state?.shopRandomMap?.[location]
    return { ware: slot && DBMgr.row('ShopRandomDB', slot.id), isBought: (slot?.buyNum ?? 0) > 0 }
  }

  private buy(location: number): void {
    // After `stopSale` the slots on screen may be outdated, so this tap buys nothing and fetches
    // the current wares.
    if (!this.state) return void this.requestWares()
    const { ware, isBought } = this.wareAt(location)
    if (!ware || isBought || !TipMgr.checkItem(...priceOf(ware))) return
    Http.send(11305, { location }, ({ itemNumMap, shopRandom }) => {
      TipMgr.showItems(DBMgr.row('ShopRandomDB', shopRandom.id)?.commodity ?? [])
      // `stopSale` may have cleared the state while the purchase was under way. The gain is still
      // shown and counted, but there is no slot map to update.
      if (this.state) this.state.shopRandomMap[location] = shopRandom
      this.afterTrade(itemNumMap)
    })
  }

  private askRefresh(): void {
    if (!this.state) this.requestWares()
    else if (this.state.freeNum > 0) this.refresh()
    else if (SceneModel.tradertip) this.payForRefresh()
    else this.showQuestion(true)
  }

  private showQuestion(shows: boolean): void {
    this.question.active = shows
    this.question.need('area/gou').active = SceneModel.tradertip
  }

  private payForRefresh(): void {
    // This check comes first, so the question stays open when the cost can't be met.
    if (!TipMgr.checkItem(...refreshCost())) return
    this.showQuestion(false)
    this.refresh()
  }

  private refresh(): void {
    // Free and paid refreshes both pass here, so a second one within the gap is dropped whichever
    // way it was asked for.
    if (isRecent(this.lastRefresh, REFRESH_GAP_MS)) return
    this.lastRefresh = Date.now()
    Http.send(11304, {}, ({ itemNumMap, freeNum, payNum, startAddFreeRefreshTime, shopRandomMap }) => {
      // Merged, not replaced: this reply lacks `extPayTotalNum`, which `paidRefreshes` still needs
      // from the first one.
      if (this.state) Object.assign(this.state, { freeNum, payNum, startAddFreeRefreshTime, shopRandomMap })
      this.afterTrade(itemNumMap)
    })
  }

  private afterTrade(counts: ById<number> | undefined): void {
    UserModel.instance.updateItem(counts)
    // Isn't tied to the window: the update also runs if the player has closed it within the delay.
    TimeMgr.setTimeout(() => AttMgr.updateFight(), POWER_DELAY_MS)
    if (this.valid) this.updateView()
  }
}

function priceOf({ price: [price] }: Row<'ShopRandomDB'>): [item: number, amount: number] {
  return [int(price?.[0]), int(price?.[1])]
}
