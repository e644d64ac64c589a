/*
 * Runs the expedition screen around one run, kept in `_data` as the server last told it.
 * `rqtHandler` asks for the run and `showRun` stores and draws it; later replies replace its
 * `expedition`, through `updateMap` for events and `takeExpedition` for boxes and stamina, and
 * refresh the labels. The map reads the run through callbacks and reports taps and arrivals, which
 * open the panels. `isRsq` is false until a run has been shown and again once the countdown has
 * passed, so the next reply counts as a new run. Heroes, blessings, team and stamina are also
 * copied to `SceneModel` and `UserModel`.
 */
import { playClick } from '#common/AudioBtn.ts'
import { Stage } from '#common/claims.ts'
import { smallIconOf } from '#common/costs.ts'
import {
  Label,
  type Node,
  type Point,
  ProgressBar,
  platform,
  Skeleton,
  Sprite,
  type TouchInfo,
  type Tween,
} from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PopupManager } from '#managers/PopupManager.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import { Global } from '#src/Global.ts'
import { FIRST_BAZAAR } from './EventKind.ts'
import { ExpeditionMap } from './ExpeditionMap.ts'
import type { Expedition, ExpeditionInfo, NodeAnswer, NodeEvent } from './messages.ts'
import { PenglaiModel } from './PenglaiModel.ts'
import { PenglaiPanels } from './panels/PenglaiPanels.ts'
import { boxStage, eventOf, idsOf, isAdjacent, isRunFinished, layerOf, mapOf, nodeOf, staminaPrices } from './rules.ts'

const MUSIC = 1004
const SHOP_TAB = 5
/** The progress bar is full at this layer. */
const LAST_LAYER = 15
const EDGE_SHIFT = 20
/**
 * The order is that of the slots `item1` to `item3`, of their add buttons in `init` and of
 * `counts` in `updateHuobi`; change them together.
 */
const CURRENCIES = [ItemEnums.GOLD, ItemEnums.PLSTAMINA, ItemEnums.YUBI]
/** Animations of a reward box. */
const BOX_LOOKS = { [Stage.UNDER_WAY]: '1', [Stage.CLAIMABLE]: '2', [Stage.CLAIMED]: '3' } as const

/** The expedition to Penglai: a map of places, on one of which the player's piece stands. */
export class Penglaixianjing extends UIBase {
  /**
   * This is the same object as `PenglaiModel.rspdInfoData`, so changes made to it here show there
   * too.
   */
  private _data: ExpeditionInfo | undefined
  /** The run of this game day has been read. */
  private isRsq = false
  /**
   * One price for each purchase, in order, indexed by `buyStamina`, the number already made. Its
   * length is therefore the limit for a run.
   */
  private _energyPrice = staminaPrices()
  /** Seconds until the next run, which begins at this time. */
  private _dailyRemainderNum = 0
  /**
   * In milliseconds, on the same clock as `servertime`.
   */
  private nextRun = 0
  private readonly map = this.need('', ExpeditionMap)
  private readonly panels = new PenglaiPanels(this.node)
  private readonly buyTip = this.need('buyTip')
  private readonly finishTip = this.need('PenglaiFinishTip')
  private readonly boxes = Object.values(DBMgr.data.ExpeditionExploreRewardDB).map(row => ({
    row,
    node: this.need(`jindutiao/HuoYueBaoXiang${row.id}`),
  }))

  override init(): void {
    this.popup = Entrance.POP
    // The map gets functions and not the run itself, because replies replace `expedition`; each
    // call reads the current one. This comes before the request, whose answer draws the map.
    this.map.connect(
      { at: () => this.run.expedition, eventAt: id => this.getNodeEvent(id) },
      { tap: id => this.mapNodeHandler(id), arrived: hasPassed => this.enterShop(hasPassed) },
    )
    for (const [index, item] of CURRENCIES.entries())
      this.need(`huobi/item${index + 1}/icon`, Sprite).src = smallIconOf(item)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btns/btn_plxj_hero', this.heroListHandler)
    this.tap('btns/btn_plxj_shop', this.shopHandler)
    this.tap('btns/btn_plxj_qianghua', this.qianghuaHandler)
    this.tap('huobi/item1/btn_common_huobijia', this.buyGoldHandler)
    this.tap('huobi/item2/btn_common_huobijia', this.buyEnergyHandler)
    this.tap('huobi/item3/btn_common_huobijia', this.item3Handler)
    for (const { row, node } of this.boxes) this.tapRequest(node, () => this.getRewardHandler(row, node))
    this.tapRequest('buyTip/ok', this.buyStrengthHandler)
    for (const path of ['pulic_btn_close', 'blackBg']) this.tap(`buyTip/${path}`, this.hideBuyStrengthTip)
    // Both listen, so that a drag may begin on a tile or beside the map.
    for (const ground of ['bg_plxj_beijing', 'map'])
      this.need(ground).on('touchmove', touch => this.mapMoveHandler(touch))
    this.hear('UPDATEGOLD', this.updateHuobi)
    // `isRsq` stays true here, so this reads and redraws the run without closing the event panels
    // as a new day does.
    this.hear('UPDATEPENGLAI', this.rqtHandler)
    this.buyTip.active = this.finishTip.active = false
    // The countdown needs its target before the first `refreshTimer`, or it would show zero.
    this.countDay()
    this.schedule(() => this.timer(), 1)
    this.rqtHandler()
    this.autoUI()
  }

  override show(): void {
    super.show()
    MsgMgr.emit('SOUND', MUSIC)
  }

  override hide(): void {
    platform.storage.set('penglaiClickTime', `${UserModel.instance.servertime}`)
    RedMgr.updateRed(RedMgr.XUNXIAN)
    RedMgr.updateRed(RedMgr.PENGLAI)
    super.hide()
  }

  /** Asked for only once the run has been read. */
  private get run(): ExpeditionInfo {
    // Tiles and the purchase popup appear only after a run has been read, so their handlers may
    // use this getter. Handlers of the fixed buttons can be tapped earlier and test `_data`
    // instead.
    if (!this._data) throw new Error('The expedition has not been read yet')
    return this._data
  }

  rqtHandler(): void {
    PenglaiModel.rqstInfoData(this.whileOpen(this.showRun))
  }

  private showRun(info: ExpeditionInfo): void {
    this._data = info
    // A fresh object drops the heroes of the previous run. Mercenaries go in first and the
    // player's own heroes second, so on an equal id the player's hero wins.
    SceneModel.penglaiHerolist = {}
    this.updateHeroList(info.mercenaryMap)
    this.updateHeroList(UserModel.instance.info.heroMap)
    SceneModel.penglaiStrengthenIdList = idsOf(info.expedition.strengthenIdList)
    UserModel.instance.setTeam(TeamEnums.PL_PVE, info.team)
    this.showStamina()
    this.updateView()
    // This comes after `updateView`, so lists that are reopened already tell of the new run. The
    // first reply passes through here as well, since `isRsq` starts as false.
    if (!this.isRsq) this.leaveLastRun()
    this.isRsq = true
  }

  /** The places that were on show are gone, and their guards. The player's own lists stay open, and tell of the new run. */
  private leaveLastRun(): void {
    const { heroes, blessings } = this.panels
    this.panels.closeEvents()
    if (EmbattleModel.instance.curTeamId === TeamEnums.PL_PVE) MsgMgr.emit('NEWEMBATTLE_HIDE')
    if (heroes.isOpen) this.heroListHandler()
    if (blessings.isOpen) this.qianghuaHandler()
    // With the popup already open, this only rewrites its count and price for the new run.
    if (this.buyTip.active) this.buyEnergyHandler()
  }

  updateHeroList(heroes: ById<ExpeditionHero>): void {
    for (const [id, hero] of Object.entries(heroes)) SceneModel.penglaiHerolist[id] = hero
  }

  private showStamina(): void {
    UserModel.instance.updateItem({ [ItemEnums.PLSTAMINA]: this.run.expedition.stamina })
  }

  updateView(): void {
    const isFinished = this.isFinished()
    this.map.shown = !isFinished
    this.need('timer').active = !isFinished
    // Set before `refreshTimer`, which chooses its label by this flag.
    this.finishTip.active = isFinished
    if (!isFinished) this.createMap()
    this.refreshTimer()
    this.updateHuobi()
  }

  isFinished(): boolean {
    // False also while no run has been read, so callers that need the data still have to test
    // `_data`.
    return this._data !== undefined && isRunFinished(this._data.expedition)
  }

  // The map

  createMap(): void {
    this.map.draw()
  }

  override update(dt: number): void {
    // The map neither scrolls nor sends the piece off between the end of a day and the arrival of
    // the new run.
    if (this.isRsq) this.map.follow(dt)
  }

  nodesEff(node: number): void {
    this.map.nodesEff(node)
  }

  blockCreateAction(tile: Node, delay: number): Tween<Node> {
    return this.map.blockCreateAction(tile, delay)
  }

  mapMoveHandler({ dx, dy }: TouchInfo): void {
    this.mapMove({ x: dx, y: dy })
  }

  mapMove(delta: Point): void {
    this.map.mapMove(delta)
  }

  getNodeEvent(id: number): NodeEvent | undefined {
    // For an unknown node the index is -1, and reading that yields undefined, which callers take
    // as nothing waiting there.
    return this.run.updateNodeList[this.getNodeEventIndex(id)]
  }

  getNodeEventIndex(id: number): number {
    return this.run.updateNodeList.findIndex(entry => entry.id === id)
  }

  updateNodeEvent(entries: readonly NodeEvent[]): void {
    const { updateNodeList } = this.run
    for (const entry of entries) {
      const index = this.getNodeEventIndex(entry.id)
      // A known node is replaced in place and an unknown one appended: in a list of 3, index -1
      // becomes 3. The index is looked up anew for each entry, so if an id comes twice the later
      // entry wins.
      updateNodeList[index < 0 ? updateNodeList.length : index] = entry
    }
  }

  mapNodeHandler(id: number): void {
    playClick()
    const { expedition } = this.run
    const current = nodeOf(expedition)
    // Tested before the node itself, so without stamina even a tap on the current node gives this
    // message.
    if (expedition.stamina <= 0) return void TipMgr.langTip(2050 /* 仙露不足，无法再战 */)
    const entry = this.getNodeEvent(id)
    const event = entry && eventOf(entry)
    if (id === current || !event) return
    // A node out of reach opens its panel too, but with `active` false. `nodeId` is where the
    // piece stands; the tapped node is known from `entry`.
    this.panels.open(event.type, {
      entry,
      nodeId: current,
      stamina: expedition.stamina,
      active: isAdjacent(current, id),
      done: this.updateMap,
    })
  }

  /** Takes in what an answered event has changed. */
  readonly updateMap = (reply: NodeAnswer): void => {
    const { run } = this
    // Read before `expedition` is replaced, as it is compared with the new map below.
    const mapBefore = mapOf(run.expedition)
    run.expedition = reply.expedition
    // Has to precede `map.refresh`, which asks for each node's state to decide which tiles have
    // been passed.
    this.updateNodeEvent(reply.updateNodeList)
    const hired = reply.expeditionMercenary
    // The new mercenary is entered before the health points are spread, so that those in the same
    // reply reach it. The run and the hero list share one object.
    if (hired?.id) {
      run.mercenaryMap[hired.id] = hired
      this.updateHeroList({ [hired.id]: hired })
    }
    // An id that is not in the map writes to a throwaway object and so is ignored.
    for (const [id, expeditionHp] of Object.entries(reply.heroIdToHpMap ?? {}))
      Object.assign(UserModel.instance.heroMap[id] ?? {}, { expeditionHp })
    for (const [id, currHp] of Object.entries(reply.mercenaryIdToHpMap ?? {}))
      Object.assign(run.mercenaryMap[id] ?? {}, { currHp })
    // The reply's own list only signals a change; the ids are taken from the `expedition` stored
    // above.
    if (reply.strengthenIdList) SceneModel.penglaiStrengthenIdList = idsOf(run.expedition.strengthenIdList)
    // On the same map the passed tiles are removed and the piece glides on; another map is drawn
    // from scratch.
    if (mapOf(run.expedition) === mapBefore) this.map.refresh()
    else this.createMap()
    this.showStamina()
    this.updateHuobi()
  }

  /** Whoever walks up to the merfolk sees their goods at once. */
  private enterShop(hasPassed: boolean): void {
    const current = nodeOf(this.run.expedition)
    const entry = this.getNodeEvent(current)
    // `hasPassed` is false until a move has removed tiles, so opening the window with the piece
    // already at this event does not open the shop.
    if (hasPassed && entry?.eventId === FIRST_BAZAAR) this.panels.openShop(entry, current, true, this.updateMap)
  }

  // Currencies, progress and boxes

  updateHuobi(): void {
    // `UPDATEGOLD` can arrive before the run has been read.
    if (!this._data) return
    const { expedition } = this._data
    const user = UserModel.instance
    const counts = [user.formatGold, expedition.stamina, user.getItemNumFormat(ItemEnums.YUBI)]
    for (const [index, count] of counts.entries()) this.need(`huobi/item${index + 1}/num`, Label).text = count
    // Layer 6 of 15 gives 0.4; layers beyond the last stay at 1.
    this.need('jindutiao/groove', ProgressBar).progress = Math.min(1, layerOf(expedition) / LAST_LAYER)
    for (const { row, node } of this.boxes) {
      node.need('', Skeleton).setAnimation(0, BOX_LOOKS[boxStage(expedition, row)], true)
    }
  }

  getRewardHandler(row: Row<'ExpeditionExploreRewardDB'>, box: Node): void {
    playClick()
    if (!this._data) return
    // A box still under way or already claimed only shows its contents, and no request is sent.
    if (boxStage(this._data.expedition, row) !== Stage.CLAIMABLE)
      return void TipMgr.BoxRewardTip({ tapTargetNode: box, rewardData: row.reward })
    const take = this.whileOpen(this.takeExpedition)
    Http.send(12002, { id: row.id }, ({ itemNumMap, expedition }) => {
      TipMgr.showItems(row.reward)
      // Items are booked outside `take`, because they belong to the player and not to this window.
      // The reward on show comes from the table row, not from the reply.
      UserModel.instance.updateItem(itemNumMap)
      take(expedition)
    })
  }

  /**
   * The map is left alone, since neither a box nor a purchase of stamina moves the piece.
   */
  private takeExpedition(expedition: Expedition): void {
    this.run.expedition = expedition
    this.showStamina()
    this.updateHuobi()
  }

  // Stamina

  buyEnergyHandler(): void {
    if (!this._data) return
    if (this.isFinished()) return void TipMgr.langTip(1938 /* 今日的探索已经完成 */)
    // After the last purchase the index equals the length, so there is no price and the limit is
    // reported.
    const price = this._energyPrice[this._data.expedition.buyStamina]
    if (price) this.showBuyStrengthTip(price)
    else TipMgr.langTip(1493 /* 超过了可购买的次数 */)
  }

  showBuyStrengthTip([item, count]: Pair): void {
    // Includes the purchase on offer: with 3 prices and 1 bought, 2 are left and the price shown
    // is the second.
    const left = this._energyPrice.length - this.run.expedition.buyStamina
    this.buyTip.need('lab_1', Label).text = `${DBMgr.getLang(1491 /* 剩余次数 */)}：${left}`
    this.buyTip.need('labs/icon', Sprite).src = smallIconOf(item)
    this.buyTip.need('labs/lab_2', Label).text = count
    // An open popup has its texts renewed above but is not popped up a second time.
    if (this.buyTip.active) return
    this.buyTip.active = true
    PopupManager.popup2(this.buyTip)
  }

  buyStrengthHandler(): void {
    // Looked up again at the tap, because the run may have changed since the popup was filled.
    const price = this._energyPrice[this.run.expedition.buyStamina]
    if (this.isFinished()) return void TipMgr.langTip(1938 /* 今日的探索已经完成 */)
    if (!price || !TipMgr.checkItem(...price)) return
    const take = this.whileOpen(this.takeExpedition)
    Http.send(12003, {}, ({ itemNumMap, expedition }) => {
      UserModel.instance.updateItem(itemNumMap)
      take(expedition)
      // The reply may come after the window has gone; the items and the message still apply, but
      // the popup must not be touched.
      if (this.valid) this.hideBuyStrengthTip()
      TipMgr.langTip(1492 /* 购买成功 */)
    })
  }

  hideBuyStrengthTip(): void {
    this.buyTip.active = false
  }

  // The day

  private countDay(): void {
    this.nextRun = SceneModel.getEveryDayRefreshTime()
    this.countSeconds()
  }

  /** By the clock: the screen's own seconds stand still in a hidden tab. */
  private countSeconds(): void {
    // Rounding down keeps 0 for the last part of a second, as 400 ms gives 0, and turns negative
    // only past the time, as -1 ms gives -1. `timer` relies on that sign.
    this._dailyRemainderNum = Math.floor((this.nextRun - UserModel.instance.servertime) / SECOND_MS)
  }

  /** Every second. */
  timer(): void {
    this.countSeconds()
    if (!this.isRsq) return
    if (this._dailyRemainderNum < 0) {
      // Lowered before the request, so that the following ticks return early instead of asking
      // every second. `showRun` raises it again and refreshes the label.
      this.isRsq = false
      this.rqtHandler()
      this.countDay()
    }
    this.refreshTimer()
  }

  refreshTimer(): void {
    const seconds = this._dailyRemainderNum
    // The finish notice and the map have a countdown each, and `updateView` shows one of them at a
    // time.
    const label = this.finishTip.active ? this.finishTip.need('lab_timer', Label) : this.need('timer/timer', Label)
    label.text = seconds > 0 ? DateUtil.secondsFormat(seconds) : `0${DBMgr.getLang(1098 /* 分钟 */)}`
  }

  // The buttons at the edges

  heroListHandler(): void {
    // Also called by `leaveLastRun` to refill a list that is open. Before a run has been read it
    // does nothing.
    if (this.isFinished()) TipMgr.langTip(1938 /* 今日的探索已经完成 */)
    else if (this._data) this.panels.heroes.updataView({ heroList: SceneModel.penglaiHerolist })
  }

  qianghuaHandler(): void {
    if (this.isFinished()) TipMgr.langTip(1938 /* 今日的探索已经完成 */)
    else if (this._data) this.panels.blessings.updateView(this._data.expedition.strengthenIdList)
  }

  shopHandler(): void {
    UIMgr.jumpPage(UIEnums.SHOP, SHOP_TAB)
  }

  buyGoldHandler(): void {
    TipMgr.itemWay(ItemEnums.GOLD)
  }

  item3Handler(): void {
    TipMgr.itemWay(ItemEnums.YUBI)
  }

  /**
   * Shifts the parts relative to where they stand, so it may run only once for a window; `init`
   * does that. With a `longdis` of 40 each part moves by 60.
   */
  autoUI(): void {
    if (!Global.isLong) return
    const inwards = Global.longdis + EDGE_SHIFT
    for (const part of ['jindutiao', 'timer']) this.need(part).x -= inwards
    for (const part of ['btns', 'huobi']) this.need(part).x += inwards
  }
}
