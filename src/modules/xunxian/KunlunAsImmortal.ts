import type { SktBase } from '#common/SktBase.ts'
import { type Node, platform, Skeleton, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroFilters } from '#modules/embattle/HeroFilters.ts'
import type { HeroCellData } from '#modules/embattle/newEmbattleItem.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { AscentWindow } from './AscentWindow.ts'
import * as automatic from './ascent/automatic.ts'
import * as figures from './ascent/figures.ts'
import * as ground from './ascent/ground.ts'
import * as heroList from './ascent/heroList.ts'
import * as layouts from './ascent/layouts.ts'
import * as refresh from './ascent/refresh.ts'
import * as rewards from './ascent/rewards.ts'
import * as slots from './ascent/slots.ts'
import * as start from './ascent/start.ts'
import * as walk from './ascent/walk.ts'
import type { Bolt } from './Bolt.ts'
import type { AscentPayload } from './events.ts'

const SHOP_TAB = 9

/**
 * The path up Kunlun, on which three heroes meet the guards one by one. The operations stand in `ascent/` by topic. The
 * window ends with each duel and is made anew afterwards; in the background it does the same off screen.
 */
export class KunlunAsImmortal extends AscentWindow {
  /** What it was opened with, until that has been shown. */
  _data: AscentPayload | undefined
  _isAuto = false
  /** Taps count: nobody is on his way. */
  _isClick = true
  /** A save is stored, but the heroes' state is still to come. */
  isChangeTeamData = false

  // The path
  readonly path = this.need('path')
  readonly hero = this.need('path/role', Skeleton)
  readonly guards = [1, 2, 3].map(n => this.need(`path/guard${n}`, Skeleton))
  /** The guard at the next tollgate, from 1 on; 0 before the first was placed. */
  robotIndex = 0
  _roleCallFun: (() => void) | undefined
  isInitBg = false
  /** Most moves of the ground's tiles. */
  count = 9_999_999
  skill: Bolt | undefined
  /** The blow that the hero strikes next still counts. */
  awaitsStrike = false
  _guideHand: SktBase | undefined
  /** The list of heroes is out, in place of the path's controls. */
  showsHeroList = false

  // The line-up
  readonly slots = this.need('left/slots').children.slice()
  readonly list = this.need('role_list/ScrollView', UIScrollView<HeroCellData>)
  _curHerolist: HeroCellData[] = []
  _heroList: HeroCellData[] = []
  readonly _select = [0, 0, 0]
  readonly filters = new HeroFilters(this.need('role_list'), this._select)
  /** Slot 1 fights next. */
  _battlist: string[] = []
  _dieList: string[] = []
  _gubaoId = 0
  readonly posArr = [98, 0, -98]
  _heroTimeOut: ReturnType<typeof setTimeout> | undefined
  startPos: { x: number; y: number } | undefined

  override init(): void {
    this.fullScreen = true
    this.openOn('KUNLUNASIMMORTAL', this.showHandler)
    this.hear('NEWMBATTLEHEROSELECT', this.selectHeroHandler)
    this.hear('NEWEMBATTLEUPDATEGUBAO', this.gubaoCB)
    this.hear('KUNLUNRESET', this.resetHandler)
    this.hear('REFRESHVIEW', this.initFirstReward)
    this.hear('KUNLUNSHOWNODE', this.showNode)
    this.hear('KUNLUNFOREGROUND', () => heroList.takeBackChoice(this))
  }

  override onLoad(): void {
    for (const side of ['left', 'role_list']) this.need(side).x -= edgeShift()
    for (const side of ['btns', 'first', 'go', 'skills']) this.need(side).x += edgeShift()
    layouts.noteHomes(this)
    this.tap('title/btn_common_back', this.onExit)
    this.tap('title/btn_common_xq', ({ currentTarget }) =>
      TipMgr.commonRuleTip(DBMgr.getLang(2116 /* 1.选出三名英雄与一件… */), currentTarget),
    )
    this.tap('go/btnStart', this.startGame)
    this.tap('go/btnAuto', this.autoHandler)
    this.tap('btns/btn1', () => UIMgr.show(UIEnums.KUNLUNRANK))
    this.tap('btns/btn2', () => UIMgr.jumpPage(UIEnums.SHOP, SHOP_TAB))
    this.tap('btns/btn3', () => refresh.openReset())
    for (const strip of ['strip', 'first']) this.tap(strip, () => UIMgr.show(UIEnums.KUNLUNREWARD))
    heroList.bind(this)
    slots.bind(this)
    RedMgr.bindRed(RedMgr.KUNLUNRESET, this.need('btns/btn3/red'), this.uiname)
    RedMgr.bindRed(RedMgr.KUNLUNFIRSTREWARD, this.need('first/red'), this.uiname)
    this.refreshRank()
  }

  override flushData(): void {
    refresh.refreshResets(this)
  }

  override update(dt: number): void {
    this.skill?.update(dt)
  }

  showHandler(payload?: AscentPayload): void {
    this._data = payload
    this.initKezhi()
    this.updateView()
  }

  /** While somebody is on his way, the screen stays. */
  override hide(): void {
    if (!this._isClick) return
    clearTimeout(this._heroTimeOut)
    // A duel that was just ordered has its own.
    if (!SceneModel.kunlun) this.restoreAutoUltimate()
    super.hide()
    RedMgr.updateRed(RedMgr.XUNXIAN)
  }

  /** An ascent that goes on by itself does so in the background. */
  onExit(tap?: TouchInfo): void {
    automatic.sendToBackground(tap)
    if (!this._isClick) return
    refresh.showEntrance()
    if (!this.isUnseen) this.hide()
  }

  /** The player's own setting, which an ascent that goes on by itself overrides. */
  get hasAutoUltimate(): boolean {
    return platform.storage.get(`VY_auto1${UserModel.instance.uId}`) === '1'
  }

  /** The next fight of another mode must not take over the ascent's. */
  restoreAutoUltimate(): void {
    SceneModel.auto1 = this.hasAutoUltimate
  }

  private op<A extends unknown[], R>(run: (screen: KunlunAsImmortal, ...values: A) => R): (...values: A) => R {
    return (...values) => run(this, ...values)
  }

  // Drawing and the layouts
  readonly updateView = this.op(refresh.updateView)
  readonly resetHandler = this.op(refresh.resetHandler)
  readonly refreshRank = this.op(refresh.refreshRank)
  readonly initKezhi = this.op(refresh.initKezhi)
  readonly showNode = this.op(refresh.showNode)
  readonly showStart = this.op(refresh.showStart)
  readonly moveNode = this.op(layouts.moveNode)

  // The start, and going on by itself
  readonly startGame = this.op(start.startGame)
  readonly autoHandler = this.op(automatic.autoHandler)
  readonly initAutoBtn = this.op(automatic.initAutoBtn)

  // The path
  readonly roleAnim = this.op(walk.roleAnim)
  readonly initRolePos = this.op(figures.initRolePos)
  readonly initPlayerTip = this.op(figures.initPlayerTip)
  readonly initRobot = this.op(figures.initRobot)
  readonly initBgPos = this.op(ground.initBgPos)

  // Rewards
  readonly initNormalReward = this.op(rewards.initNormalReward)
  readonly initFirstReward = (): void => rewards.initFirstReward(this)
  readonly rewardEffect = this.op(rewards.rewardEffect)

  // The line-up
  readonly initHeroList = this.op(heroList.initHeroList)
  readonly heroSort = this.op(heroList.heroSort)
  readonly roleListUpdate = this.op(heroList.roleListUpdate)
  readonly selectHeroHandler = this.op(heroList.selectHeroHandler)
  readonly gubaoCB = this.op(heroList.gubaoCB)
  readonly onclickGubao = this.op(heroList.onclickGubao)
  readonly saveTeam = this.op(heroList.saveTeam)
  readonly setBattleList = this.op(slots.setBattleList)
  readonly updateBattleRole = this.op(slots.updateBattleRole)
  readonly sortBattlist = this.op(slots.sortBattlist)
  readonly touchStart = this.op(slots.touchStart)
  readonly touchMove = this.op(slots.touchMove)
  readonly touchEnd = this.op(slots.touchEnd)
  readonly handleReleaseLogic = this.op(slots.handleReleaseLogic)

  onclickActiveSelect(open: boolean): void {
    this.filters.showDrawer(open)
  }

  onclickSelect(filter: number, position: number): void {
    this._select[filter] = position
    this.updateSelectBtn()
    this.roleListUpdate()
  }

  updateSelectBtn(): void {
    this.filters.mark()
  }

  /** The heroes' slots, by index. */
  slotOf(index: number): Node | undefined {
    return this.slots[index]
  }
}
