/*
 * Assembles the formation window from functions that take the window as their first argument; `op`
 * turns them into fields that can be called or handed over like methods. The opener's options
 * arrive with the NEWEMBATTLE event and go into the shared `EmbattleModel`, which the steps after
 * it read. `onLoad` sets captions, tabs and positions and binds the controls and events, `start`
 * draws the team, hero list and side panels, and `update` drives the walk-off and the idle hint.
 */
import type { SktBase } from '#common/SktBase.ts'
import { SpriteNumber } from '#common/SpriteNumber.ts'
import { TeamTab2 } from '#common/TeamTab2.ts'
import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameScene } from '#scene/GameScene.ts'
import { int } from '#utils/num.ts'
import { EmbattleModel } from './EmbattleModel.ts'
import type { EmbattleOptions } from './EmbattleOptions.ts'
import { AdviceSwitches } from './editor/AdviceSwitches.ts'
import * as backdrop from './editor/backdrop.ts'
import * as bonuses from './editor/bonuses.ts'
import * as captainTip from './editor/captainTip.ts'
import * as companions from './editor/companions.ts'
import * as conditions from './editor/conditions.ts'
import * as enemies from './editor/enemies.ts'
import * as fight from './editor/fight.ts'
import { HeroSlot } from './editor/HeroSlot.ts'
import * as heroList from './editor/heroList.ts'
import * as idleHint from './editor/idleHint.ts'
import * as team from './editor/team.ts'
import * as testEntry from './editor/testEntry.ts'
import { autoUI } from './editor/wideScreen.ts'
import { HeroFilters } from './HeroFilters.ts'

const LEFT_ALIGNED = 1

/**
 * The formation editor, through which nearly every fight begins. The teams are `EmbattleModel`'s; the window's operations
 * stand in `editor/` by topic. It starts no fight itself: it calls its opener back.
 */
export class newEmbattle extends UIBase {
  /**
   * A single shared instance: what one opening leaves in it is still there at the next, whereas
   * the window's own fields begin anew with every window object.
   */
  readonly model = EmbattleModel.instance
  readonly scene = new GameScene()
  /**
   * Nodes are looked up while the object is being constructed, so the node tree has to exist by
   * then. A slot's position here is the index that `onclickHero` gets.
   */
  readonly slots = HeroSlot.makeAll(this.node)
  readonly list = this.need('role_list/ScrollView', UIScrollView<number>)
  readonly tabs = new TeamTab2(this.need('role_list/tabs'))
  readonly power = this.need('right/myfight/fight').add(SpriteNumber.create())

  /** The chosen button of each filter row: occupation, race, battle symbol. */
  readonly _select = [0, 0, 0]
  /**
   * Gets the `_select` array itself, so `_select` has to be declared first: field initialisers run
   * from top to bottom, and above it this would pass undefined.
   */
  readonly filters = new HeroFilters(this.need('role_list'), this._select)
  _curHerolist: readonly number[] = []
  /** Leaders are shown and can be chosen; the first checkpoints go without. */
  _needCap = true
  /** The team earned a bonus at its last redraw. */
  _isBuffEff = false

  /** The lowest and the highest level of the players who get advice on their leader. */
  readonly _captain_tip_unlock = DBMgr.setting('CAPTAIN_TIPS_UNLOCKS')
    .split('|')
    .map(level => int(level))
  /** The hero whom the guided advice makes the leader. */
  readonly _specificHero = 1007
  /**
   * The team is asked whenever the function runs, not when it is built, so heroes placed or
   * removed in the meantime count.
   */
  readonly advice = new AdviceSwitches(() => this.model.getCurEmbattleTeam().has(this._specificHero))
  _isCaptainTip = false
  _captainTipGuideStep: number = captainTip.Step.NONE
  /** What the advice's hand points at. */
  _capBtnGuide: Node | undefined
  /** Points an idle player to the fight button. */
  _guideHand: SktBase | undefined

  override init(): void {
    SceneModel.lastClickTime = Date.now()
    this.openOn('NEWEMBATTLE', this.takeOptions)
    // Left set, it would lock the next opening, back button included.
    this.atEnd(() => {
      this.model.chooseLeaderState = false
    })
  }

  private takeOptions(options: EmbattleOptions): void {
    SceneModel.prevdata = options
    this.model.data = options
  }

  override onLoad(): void {
    const { model } = this
    this.power.sheet('ui/main', 'wz_zhanli_', 9, '0123456789', 24, 0, LEFT_ALIGNED)
    this.need('right/btn_battle/lb', Label).text = model.isSave
      ? DBMgr.getLang(1527 /* 保存 */)
      : DBMgr.getLang(1522 /* 挑战 */)
    this.need('role_list/tabs').active = model.isMultiTeam
    // The model counts its teams from 0 and the tabs count from 1, so index 0 opens tab 1 and
    // index 2 opens tab 3. A single team gets this call too; its tabs are merely inactive.
    this.tabs.init(this.tabHandler, model.curTeamIdx + 1, model.getTeamLength())
    // Shifts each panel relative to where it stands, so a second call on the same nodes would push
    // them out twice as far.
    this.autoUI()
    RedMgr.bindRed(RedMgr.RECOMMENDTEAM, this.need('right/btnRecommend/red'), UIEnums.NEWEMBATTLE)
    this.bindControls()
    this.hear('NEWMBATTLEHEROSELECT', this.selectHeroHandler)
    this.hear('EMBATTLEZHIBAOREFRESH', () => companions.showTreasureChange(this))
    this.hear('EMBATTLECREATUREREFRESH', () => companions.showCreatureChange(this))
    this.hear('RECOMMENDTEAMSETONEKEY', this.recommendTeamSucess)
    this.hear('NEWEMBATTLE_HIDE', this.hide)
  }

  private bindControls(): void {
    // Plain `tap` checks no lock, unlike `tapUnlocked` below, so a handler bound this way has to
    // refuse by itself, as `backOut` does during the choice of a leader.
    this.tap('dk_common_menhei/btn_common_back', this.backOut)
    this.tap('right/btn_setcaptain', () => team.startLeaderChoice(this))
    this.tap('right/btn_battle', this.onClickFightHandler)
    for (const [index, slot] of this.slots.entries()) this.tap(slot.place, () => this.onclickHero(index))
    this.tapUnlocked('right/btnRecommend', () =>
      UIMgr.dispatch(UIEnums.RECOMMENDTEAM, 'RECOMMENDTEAM', { isCanSetTeam: true }),
    )
    this.tapUnlocked('btn_team_buffer', () => bonuses.openBonusPopup(this))
    companions.bindCompanions(this)
    heroList.bindFilters(this)
    enemies.bindBossAdvice(this)
    conditions.bindBonusDetails(this)
    captainTip.bindCaptainTip(this)
    testEntry.bindTestEntry(this)
  }

  /** Binds a control that refuses while a leader is chosen or the teams are being stored. */
  tapUnlocked(target: string | Node, run: () => void): void {
    // The lock is checked at the tap, not at the binding, so one binding serves while the lock
    // comes and goes. A refused tap is dropped without a message.
    this.tap(target, () => {
      if (!this.model.isLocked) run()
    })
  }

  override start(): void {
    team.setUpTeam(this)
    backdrop.loadBackdrop(this)
    heroList.setUpHeroList(this)
    this.refreshGubaoBtn()
    this.need('right/btnDis').active = this.model.isTeamDiasbleCreatur
    this.refreshCreaturBtn()
    this.refreshEnemyInfo()
    this.need('right/btnRecommend').active = this.model.isBtnReCommend
    this.teamBuffTip()
    this.updateBossGuideView()
    this.initAttGroup()
  }

  override update(dt: number): void {
    fight.followWalkOff(this, dt)
    if (idleHint.isPlayerIdle(this)) this.showGuideHand()
  }

  /**
   * EMBATTLEEXIT tells listeners that the player gave up. Calling `hide` directly, as
   * NEWEMBATTLE_HIDE does, closes the window without sending it from here.
   */
  backOut(): void {
    if (this.model.chooseLeaderState) return
    MsgMgr.emit('EMBATTLEEXIT')
    this.hide()
  }

  /** Many openers close the editor in their callback, just before it closes itself. */
  override hide(): void {
    if (this.isShow) super.hide()
  }

  /** Makes a function of `editor/` an operation of this window. */
  private op<A extends unknown[], R>(run: (editor: newEmbattle, ...values: A) => R): (...values: A) => R {
    // The arrow keeps `this`, so the result can be handed bare to `tap`, `hear` or `tabs.init`.
    // The types drop the first parameter: `(editor, index) => void` becomes `(index) => void`, and
    // the compiler still checks the rest.
    return (...values) => run(this, ...values)
  }

  /**
   * These are fields, not prototype methods: they are made during construction, so `onLoad` can
   * use them, but an initialiser further up can't call them yet.
   */
  readonly autoUI = this.op(autoUI)
  /**
   * Takes no editor, so it is passed on as it stands; through `op` it would receive the window in
   * place of the text.
   */
  readonly ediboxHandler = testEntry.ediboxHandler

  readonly refreshTeamHero = this.op(team.refreshTeamHero)
  readonly setTeamHeroSkin = this.op(team.setTeamHeroSkin)
  readonly selectHeroHandler = this.op(team.selectHeroHandler)
  readonly onclickHero = this.op(team.onclickHero)
  readonly refreshSetLeaderView = this.op(team.refreshSetLeaderView)
  readonly tabHandler = this.op(team.tabHandler)
  readonly recommendTeamSucess = this.op(team.recommendTeamSucess)
  readonly refreshHeroList = this.op(heroList.refreshHeroList)
  readonly refreshGubaoBtn = this.op(companions.refreshGubaoBtn)
  readonly refreshCreaturBtn = this.op(companions.refreshCreaturBtn)

  readonly onClickFightHandler = this.op(fight.onClickFightHandler)
  readonly saveTeamHide = this.op(fight.saveTeamHide)
  readonly saveUserModelBattleTeam = this.op(fight.saveUserModelBattleTeam)
  readonly realFight = this.op(fight.realFight)

  readonly refreshEnemyInfo = this.op(enemies.refreshEnemyInfo)
  readonly onClickEnemy = this.op(enemies.onClickEnemy)
  readonly updateBossGuideView = this.op(enemies.updateBossGuideView)
  readonly on_tag_tap = this.op(enemies.on_tag_tap)
  readonly on_btnRecommendHero_tap = this.op(enemies.on_btnRecommendHero_tap)
  readonly refreshConditionTip = this.op(conditions.refreshConditionTip)
  readonly teamBuffTip = this.op(conditions.teamBuffTip)
  readonly initAttGroup = this.op(conditions.initAttGroup)
  /**
   * Not wrapped either: the caller's arguments arrive unchanged, with no window in front.
   */
  readonly attGroupHandler = conditions.attGroupHandler
  readonly showBuffEffect = this.op(bonuses.showBuffEffect)

  readonly checkCaptainAniTip = this.op(captainTip.checkCaptainAniTip)
  readonly showCaptainAniTip = this.op(captainTip.showCaptainAniTip)
  readonly playCaptainAniTipShow = this.op(captainTip.playCaptainAniTipShow)
  readonly hideCaptainAniTip = this.op(captainTip.hideCaptainAniTip)
  readonly onNotCaptainTip = this.op(captainTip.onNotCaptainTip)
  readonly refreshCaptainGuide = this.op(captainTip.refreshCaptainGuide)
  readonly captainTipGuide = this.op(captainTip.captainTipGuide)
  readonly onbgCaptainTipGuideStep = this.op(captainTip.onbgCaptainTipGuideStep)
  readonly showGuideHand = this.op(idleHint.showGuideHand)
}
