/*
 * Runs the event's summon: single draws, draws of ten, and an exchange that becomes available
 * after enough draws. The player's record is requested on start and kept in the model's
 * summonRspdData, from which refresh redraws the counter and the exchange. Results open in a
 * window of their own. Code that changes the record elsewhere has to emit UPDATENEWHEROACTYSUMMON
 * for this window to show it.
 */
import { Label, type Node, Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { showBigFigure } from '#modules/hero/heroLooks.ts'
import { spreadToEdges } from '#modules/summon/looks.ts'
import type { DrawResult } from '#modules/summon/messages.ts'
import { SummonMenu } from '#modules/summon/SummonMenu.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { canDraw, currentPool, sendDraw, showDrawPrices } from './draws.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'
import { bindPurses, showPurses } from './purses.ts'
import { showExchange } from './showExchange.ts'

const CURRENCIES = NewHeroActyModel.summonActyhuobiIds
const [PACKS_PAGE, STAR_UP_PAGE] = [35001, 29001]

/** The summon of the event, in which its hero is certain after a number of draws. */
export class NewHeroActySummon extends UIBase {
  private readonly activity = DBMgr.row('activityDB', NewHeroActyModel.getSummonActyId())
  /**
   * Looked up once, when the window is built. If no hero is found, his name stays empty and
   * neither his figure nor the exchange is drawn.
   */
  private readonly hero = NewHeroActyModel.getCurMainRoleTb()
  private readonly exchange = this.need('changeItem')

  override init(): void {
    this.fullScreen = true
    this.hear('UPDATENEWHEROACTYSUMMON', this.refresh)
    this.hear('COMMONITEMCHANGE', this.showCurrency)
    this.tap('title/btn_common_back', this.hide)
    // one lock for all: the reply to a draw changes what the others would do
    const bind = (button: Node, send: () => void) => this.tap(button, () => this.lockDuring(this.node, send))
    bind(this.need('btnOne'), () => this.draw(false))
    bind(this.need('btnTen'), () => this.draw(true))
    bind(this.exchange, () => this.exchangeDraws())
    // The second argument is the event that the opened window listens to; it carries the activity
    // whose page is to be shown first.
    this.tap('btnLiBao', () => UIMgr.dispatch(UIEnums.NEWHEROACTYSUB, 'NEWHEROACTYSUB', PACKS_PAGE))
    this.tap('btnHaoLi', () => UIMgr.dispatch(UIEnums.NEWHEROACTYSUB, 'NEWHEROACTYSUB', STAR_UP_PAGE))
    this.tap('btnPool', () => {
      // Looked up at the tap; without a pool no window opens.
      const pool = currentPool()
      if (pool) UIMgr.dispatch(UIEnums.NEWHEROACTYPOOLDETAILS, 'NEWHEROACTYPOOLDETAILS', pool)
    })
    this.tap('btnSet', () => UIMgr.show(UIEnums.NEWHEROACTYSUMMONSET))
    bindPurses(this.need('huobi'), CURRENCIES)
  }

  override onLoad(): void {
    RedMgr.bindRed(RedMgr.NEWHEROACTYSUMMON, this.need('btnTen/red'), this.uiname)
    // The menu receives this window's hide as a callback, bound to the time the window is open.
    this.need('menuScrv', SummonMenu).open(UIEnums.NEWHEROACTYSUMMON, this.whileOpen(this.hide))
    this.need('guarantee/heroLbl', Label).text = this.hero?.alias ?? ''
    if (this.hero) showBigFigure(this.need('roleSkt', Skeleton), this.hero)
    this.showCurrency()
  }

  override start(): void {
    placeTitle(this.need('title'))
    spreadToEdges(
      this.node,
      ['btnPool', 'btnSet', 'menuScrv'],
      ['huobi', 'btnLiBao', 'btnHaoLi', 'changeItem', 'guarantee', 'btnOne', 'btnTen'],
    )
    this.flushData()
  }

  override flushData(): void {
    this.request(15101, {}, ({ activityCallGodList }) => {
      NewHeroActyModel.summonRspdData = activityCallGodList?.[0] ?? {}
      // The user model gets the very same object, and gets it before the badge is updated.
      UserModel.instance.newHeroActyCallRed = NewHeroActyModel.summonRspdData
      RedMgr.updateRed(RedMgr.NEWHEROACTYSUMMON)
      this.refresh()
    })
  }

  private refresh(): void {
    // Without a current pool, the counter, exchange and prices keep what they last showed.
    if (!currentPool()) return
    this.need('guarantee/num', Label).text = NewHeroActyModel.summonRspdData.nextNeedNum ?? 0
    this.showExchange()
    this.showCurrency()
  }

  private showExchange(): void {
    const pool = currentPool()
    if (pool && this.hero) showExchange(this.exchange, pool, this.hero, this.missingDraws)
  }

  /** How many draws the next exchange still takes. */
  private get missingDraws(): number {
    // param[1] is the number of draws required and getMinimumRewardNum the number counted so far.
    // With 80 and 65, 15 are missing; with 80 and 90 the difference of -10 is raised to 0, so a
    // surplus never shows as a negative number.
    return Math.max(0, (this.activity?.param[1] ?? 0) - (NewHeroActyModel.summonRspdData.getMinimumRewardNum ?? 0))
  }

  /**
   * Also runs when item counts change, so the purses and the draw prices are redrawn together.
   */
  private showCurrency(): void {
    showPurses(this.need('huobi'), CURRENCIES)
    showDrawPrices(this.need('btnOne'), this.need('btnTen'))
  }

  private draw(isTen: boolean): void {
    if (!canDraw(isTen)) return
    const showResults = (results: DrawResult[]) =>
      UIMgr.dispatch(UIEnums.NEWHEROACTYSUMMONRESULT, 'NEWHEROACTYSUMMONRESULT', results)
    // whileOpen keeps a late reply from opening the results once this window has closed.
    sendDraw(isTen, this.whileOpen(showResults))
  }

  private exchangeDraws(): void {
    // Any remainder above 0 stops the exchange before a request is sent.
    if (!currentPool() || this.missingDraws) return
    this.request(15104, { pAId: NewHeroActyModel.getSummonActyId() }, ({ activityCallGodList }) => {
      // The record is replaced as a whole, so showExchange has to come after it to work out the
      // missing draws from the new count.
      NewHeroActyModel.summonRspdData = activityCallGodList[0] ?? {}
      this.showExchange()
      TipMgr.langTip(1104 /* 已领取 */)
    })
  }
}
