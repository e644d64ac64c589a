/*
 * Runs the classic summon window: three tabs, each with a panel and pools to pull from once or ten
 * times. The `pool` getter works out the current pool at each use, and both the shown prices and
 * the pull requests rely on it. Replies to free, paid and points pulls all end in `take`, which
 * stores the gains first and then, if the window is still shown, redraws it and plays the reveal.
 */
import { Countdown } from '#common/Countdown.ts'
import { Label, type Node, ProgressBar, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { ClassicReveal } from './classic/ClassicReveal.ts'
import { RaceWheel } from './classic/RaceWheel.ts'
import { storeHeroes } from './classic/storeHeroes.ts'
import { showButtonPrice, spreadToEdges } from './looks.ts'
import type { ClassicAnswer } from './messages.ts'
import { ClassicPool, isRunning, scrollOffer } from './rules.ts'
import { SummonModel } from './SummonModel.ts'

type Pool = Row<'CallDB'>

const { NORMAL, LIMITED, RACE } = ClassicPool
/**
 * `type` and `panel` are also parts of node names, and `art` ends the picture name of the tab
 * button, so these values must match the prefab and the atlas.
 */
const TABS = [
  { type: NORMAL, panel: 'normal', art: '_chouka_richang' },
  { type: LIMITED, panel: 'limited', art: '_chouka_xianshi' },
  { type: RACE, panel: 'race', art: '_chouka_xianzhi' },
] as const

const user = () => UserModel.instance
const firstPool = (type: number) => DBMgr.callTypes[type]?.[0]
/**
 * Judged by the server's time, not the device's clock; undefined while no limited pool is running.
 */
const limitedPool = () => DBMgr.callTypes[LIMITED]?.find(pool => isRunning(pool, user().servertime))
const priceOf = (pool: Pool, isTen: boolean) => SummonModel.getUseItem(isTen ? pool.consumeTen : pool.consumeOne)
const pointsNeeded = () => int(DBMgr.setting('CALL_INTEGRSL'))

/** The classic summon: a normal pool, a limited one with points, and one for each race. */
export class Chouka extends UIBase {
  private readonly reveal = this.need('reveal', ClassicReveal)
  /**
   * The wheel's race decides the pool on the race tab, so its callback redraws the prices.
   */
  private readonly wheel = new RaceWheel(this.need('race'), () => this.showView())
  private readonly scrolls = { normal: scrollOffer('CALL_SCROLL_PRICE'), race: scrollOffer('CALL_SCROLL_RACE_PRICE') }
  /**
   * The index is the suffix of the `ziyuan/lb` and `ziyuan/add` nodes. Gold must stay first,
   * because `showView` treats index 0 as gold.
   */
  private readonly currencies = [ItemEnums.GOLD, this.scrolls.normal.item, this.scrolls.race.item]
  private tab: number = NORMAL

  override get isUndisturbed(): boolean {
    return this.reveal.isPlaying
  }

  override init(): void {
    this.fullScreen = true
    this.hear('COMMONITEMCHANGE', this.showView)
    this.tap('title/btn_common_back', this.hide)
    this.tapRequest('normal/btnFree', this.pullForFree)
    this.tapRequest('limited/btnPoints', this.recall)
    for (const [index, item] of this.currencies.entries()) this.tap(`ziyuan/add${index}`, () => TipMgr.getItem(item))
    for (const { type, panel } of TABS) {
      this.tap(`tabs/btn${type}`, () => this.onTab(type))
      this.tapRequest(`${panel}/btnOne`, () => this.onPull(false))
      this.tapRequest(`${panel}/btnTen`, () => this.onPull(true))
    }
  }

  override start(): void {
    placeTitle(this.need('title'))
    spreadToEdges(this.node, ['tabs'], ['ziyuan'])
    RedMgr.bindRed(RedMgr.CHOUKA, this.need('tabs/btn1/red'), this.uiname)
    RedMgr.bindRed(RedMgr.CHOUKATEN, this.need('normal/btnTen/red'), this.uiname)
    this.showView()
  }

  /** With the day comes a free pull. */
  override flushData(): void {
    this.showView()
  }

  /**
   * Undefined when the tab has no pool at the moment; showing and pulling then stop without a
   * message.
   */
  private get pool(): Pool | undefined {
    if (this.tab === RACE) return DBMgr.racialTypes[this.wheel.race]
    return this.tab === LIMITED ? limitedPool() : firstPool(NORMAL)
  }

  /**
   * A refused tab gives a tip and leaves the old one open, as `tab` changes only after both
   * checks.
   */
  private onTab(type: number): void {
    if (type === this.tab) return
    if (type === LIMITED && !limitedPool()) TipMgr.langTip(1094 /* 限时求仙未开放 */)
    else if (firstPool(type)?.onState !== 1) TipMgr.langTip(1223 /* 暂未开放 */)
    else {
      this.tab = type
      this.showView()
    }
  }

  // --- what it shows

  private showView(): void {
    for (const [index, item] of this.currencies.entries()) {
      this.need(`ziyuan/lb${index}`, Label).text = index ? user().getItemNumFormat(item) : user().formatGold
    }
    for (const { type, panel, art } of TABS) {
      const isShown = type === this.tab
      this.need(`tabs/btn${type}`, Sprite).src = `ui/chouka1#btn_${isShown ? 'down' : 'up'}${art}`
      this.need(panel).active = isShown
      // Only the open panel is filled, since `pool` belongs to the current tab alone.
      if (isShown) this.showPanel(this.need(panel))
    }
  }

  private showPanel(panel: Node): void {
    const { pool } = this
    if (!pool) return
    showButtonPrice(panel.need('btnOne'), priceOf(pool, false))
    showButtonPrice(panel.need('btnTen'), priceOf(pool, true))
    if (this.tab === NORMAL) this.showFreePull(panel)
    else if (this.tab === LIMITED) this.showLimited(panel, pool)
  }

  private showFreePull(panel: Node): void {
    const isFree = user().freeRecallNum > 0
    panel.need('btnFree').active = isFree
    // The free button takes the place of the paid single pull and its timer; the pull of ten stays
    // in either case.
    panel.need('btnOne').active = panel.need('timer').active = !isFree
    Countdown.start(panel.need('timer'), SceneModel.getEveryDayRefreshTime(), {
      format: seconds => DateUtil.secondsFormat(seconds) + DBMgr.getLang(1095 /* 后免费 */),
    })
  }

  private showLimited(panel: Node, { timeClose }: Pool): void {
    const points = user().callIntegral
    const pattern = `d${DBMgr.getLang(1096 /* 天 */)}h${DBMgr.getLang(1097 /* 时 */)}m${DBMgr.getLang(1098 /* 分钟 */)}`
    panel.need('progressBar/lb', Label).text = `${points}/${pointsNeeded()}`
    // The bar stops at full while the label goes on counting: if 200 were needed, 250 points would
    // read 250/200 with the bar at 1.
    panel.need('progressBar', ProgressBar).progress = Math.min(1, points / pointsNeeded())
    panel.need('light').active = points >= pointsNeeded()
    Countdown.start(panel.need('timer'), timeClose, { format: seconds => DateUtil.secondsDateFormat(pattern, seconds) })
  }

  // --- pulls

  private pullForFree(): void {
    const { pool } = this
    const freePulls = user().freeRecallNum
    if (!pool || freePulls <= 0) return
    Http.send(10601, { id: pool.id, isTen: false }, reply => {
      // counted from before the request: the reply's patch may have lowered it already
      user().freeRecallNum = freePulls - 1
      RedMgr.updateRed(RedMgr.CHOUKA)
      this.take(reply)
    })
  }

  private onPull(isTen: boolean): void {
    const { pool } = this
    if (!pool) return
    const [item, count] = priceOf(pool, isTen)
    // A pull that costs 10 with 7 held leaves 3 missing. For ten pulls those 3 are offered for
    // gold; a single pull only calls up `TipMgr.getItem`.
    const missing = count - user().getItemNum(item)
    if (missing <= 0) Http.send(10601, { id: pool.id, isTen }, reply => this.take(reply))
    else if (isTen) this.offerScrolls(item, missing)
    else TipMgr.getItem(item)
  }

  /** Only the normal pool is pulled from at once after the purchase. */
  private offerScrolls(itemId: number, num: number): void {
    const gold = num * (this.tab === RACE ? this.scrolls.race : this.scrolls.normal).gold
    // Remembered before the question, because the tab may have changed by the time the purchase is
    // answered.
    const isNormal = this.tab === NORMAL
    TipMgr.alert(DBMgr.getLang(1092 /* 求仙令不足…枚，是否… */, num, gold), isAccepted => {
      if (!isAccepted || !TipMgr.checkGold(gold)) return
      Http.send(10603, { itemId, num }, ({ itemNumMap }) => {
        // The bought items are booked even if the window has closed meanwhile. It must also come
        // before `onPull`, which counts the stock again and would otherwise repeat the offer.
        user().updateItem(itemNumMap)
        if (!this.isShow) return
        this.showView()
        if (isNormal && this.tab === NORMAL) this.onPull(true)
      })
    })
  }

  private recall(): void {
    // The same threshold switches `light` on in `showLimited`.
    if (user().callIntegral < pointsNeeded()) TipMgr.langTip(1091 /* 积分不足 */)
    else Http.send(10602, {}, reply => this.take(reply))
  }

  private take({ addHeroRetList, recallList, callIntegral, itemNumMap }: ClassicAnswer): void {
    // An empty `recallList` counts as absent, so the heroes then come from `addHeroRetList`; with
    // neither, the list is empty.
    const heroes = (recallList?.length ? recallList : addHeroRetList) ?? []
    storeHeroes(heroes)
    // A reply without points keeps the old number, while a 0 is taken over as a real value.
    user().callIntegral = callIntegral ?? user().callIntegral
    user().updateItem(itemNumMap)
    AttMgr.updateFight(false)
    // Closing the window during a request skips only the display: heroes, points and items are
    // stored by now.
    if (!this.isShow) return
    this.showView()
    this.reveal.play(heroes)
  }
}
