/*
 * Ties the main screen together: the engine's callbacks start it, advance it and take it down, and
 * its members offer the operations of the topic modules to the rest of the client. Most of these
 * functions get the screen as their first argument through `op`, the others are passed on as they
 * are. They work on shared state that the screen inherits from `MainState`, among it the idle
 * strip and the curtain. In each frame the clock ticks first, and its result drives the strip.
 */
import * as badges from '#modules/mainui/badges.ts'
import * as bars from '#modules/mainui/bars.ts'
import * as buttons from '#modules/mainui/buttons.ts'
import * as chat from '#modules/mainui/chat.ts'
import * as chatPreview from '#modules/mainui/chatPreview.ts'
import * as city from '#modules/mainui/city.ts'
import * as clock from '#modules/mainui/clock.ts'
import * as column from '#modules/mainui/column.ts'
import * as eventTips from '#modules/mainui/eventTips.ts'
import * as firstRecharge from '#modules/mainui/firstrecharge.ts'
import * as guides from '#modules/mainui/guides.ts'
import * as guixu from '#modules/mainui/guixu.ts'
import * as idleHint from '#modules/mainui/idleHint.ts'
import * as incubation from '#modules/mainui/incubation.ts'
import * as keys from '#modules/mainui/keys.ts'
import { MainState } from '#modules/mainui/MainState.ts'
import * as notices from '#modules/mainui/notices.ts'
import * as orders from '#modules/mainui/orders.ts'
import * as sounds from '#modules/mainui/sounds.ts'
import { startUp } from '#modules/mainui/startUp.ts'
import * as tips from '#modules/mainui/tips.ts'
import * as unlocks from '#modules/mainui/unlocks.ts'
import * as views from '#modules/mainui/views.ts'

/** The main screen: host of all windows, and the clock of game time. One lives from each login to the return. */
export class MainUI extends MainState {
  /** An egg is being hatched; the breeding house sets it too. */
  static _isCreaturIncubate = false

  /**
   * The bound members are set when the object is constructed, so they are all there when `startUp`
   * receives the screen.
   */
  override start(): void {
    startUp(this)
  }

  /**
   * There is no check for a missing `_hangup`, so the strip has to exist before the first frame
   * reaches this method.
   */
  override update(dt: number): void {
    // The argument is worked out first: the clock takes in the raw `dt`, and only then does the
    // strip move, by the value that the clock returns. Handing `dt` straight to the strip would
    // bypass the clock and leave game time standing.
    this._hangup.update(clock.tickGameTime(dt))
    // Asked anew in every frame and its result is not used, so whatever it changes it does itself.
    // Keep the function cheap.
    this.isShowLimitGiftBtn()
  }

  /**
   * Ends what could otherwise outlast the screen. Whatever a topic module starts beyond the life
   * of this object needs its end here as well, since a new screen comes with the next login.
   */
  override onDisable(): void {
    // Like `endFlight` below, it gets no screen: what it ends is not looked up on this instance.
    notices.endNotices()
    // Needs the screen to know whose listening ends.
    keys.stopHearingKeys(this)
    unlocks.endFlight()
    this.curtain.destroy()
  }

  /** An operation that is written in a file of its topic, as a member that can be handed on as a listener. */
  private op<A extends unknown[], R>(run: (screen: MainUI, ...values: A) => R): (...values: A) => R {
    // Puts the screen in front of the caller's arguments: a listener called with `(event)` runs
    // `run(screen, event)`. Each member keeps one closure for the life of the screen, so a
    // listener added with it can be removed with it.
    return (...values) => run(this, ...values)
  }

  // The two views, and what frames a fight
  readonly startGame = this.op(views.startGame)
  /**
   * Separate from the strip's `endGame`, which belongs to its progress module.
   */
  readonly endGame = this.op(views.endGame)
  readonly backOnStrip = this.op(views.backOnStrip)
  readonly black = this.op(views.black)
  readonly endBlack = this.op(views.endBlack)
  /**
   * This and the two members below go without `op`: the functions receive just what the caller
   * passes. Giving one of them a screen parameter means wrapping it here too, or the caller's
   * first argument would be taken for the screen.
   */
  readonly blackTimeout = views.blackTimeout
  readonly hideAllUI = views.hideAllUI
  readonly closeAll = views.closeAll
  readonly fullScreen = this.op(views.fullScreen)
  readonly goMianWay = this.op(views.goMianWay)
  readonly mainUI = this.op(views.mainUI)
  readonly mainEnter = this.op(views.mainEnter)
  readonly setHangUpState = this.op(views.setHangUpState)
  readonly trusteeshipHandler = this.op(views.trusteeshipHandler)

  // The city
  readonly bgStartHandler = this.op(city.bgStartHandler)
  readonly bgMoveHandler = this.op(city.bgMoveHandler)
  /**
   * Moves in the city module; the strip has a `moveBg` of its own for the march.
   */
  readonly moveBg = this.op(city.moveBg)
  readonly mainBgMoveTarget = this.op(city.mainBgMoveTarget)
  /**
   * The touch handlers of the city are mixed: this one and `bgTouchCancel` do not get the screen,
   * while `bgStartHandler` and `bgMoveHandler` do.
   */
  readonly bgToushStart = city.bgToushStart
  readonly bgTouchCancel = city.bgTouchCancel
  readonly bgHandler = this.op(city.bgHandler)
  readonly checkXunxianOpen = city.checkXunxianOpen
  readonly updateNameView = city.updateNameView

  // The bars and their badges
  readonly initPos = this.op(bars.initPos)
  readonly updateTop = this.op(bars.updateTop)
  readonly updateFight = this.op(bars.updateFight)
  readonly updateHead = this.op(bars.updateHead)
  readonly updateHeadFrame = this.op(bars.updateHeadFrame)
  readonly showName = this.op(bars.showName)
  readonly mainRed = this.op(badges.mainRed)
  readonly showTapMomentRed = this.op(badges.showTapMomentRed)

  // Where the buttons lead
  readonly headHandler = buttons.headHandler
  readonly add1Handler = buttons.add1Handler
  readonly add2Handler = buttons.add2Handler
  /**
   * Takes the screen, unlike most of the button handlers around it, so it has to stay wrapped.
   */
  readonly bottomHandler = this.op(buttons.bottomHandler)
  readonly leftHandler = buttons.leftHandler
  readonly uiLeftBtnHandler = buttons.uiLeftBtnHandler
  readonly on_btnWelfare_tap = this.op(buttons.on_btnWelfare_tap)
  readonly showActivityUI = buttons.showActivityUI
  readonly on_btnFirstCharge_tap = buttons.on_btnFirstCharge_tap
  readonly onCLickBtnqiriBtn = buttons.onCLickBtnqiriBtn
  readonly onBtnStoreActivity = buttons.onBtnStoreActivity
  readonly actHandler = buttons.actHandler
  readonly on_btnCharge_tap = buttons.on_btnCharge_tap
  readonly on_btnPayGift_tap = buttons.on_btnPayGift_tap
  readonly onClickEightDaySign = buttons.onClickEightDaySign
  readonly _onActivityBoss = buttons._onActivityBoss
  readonly limitGiftHandler = buttons.limitGiftHandler
  readonly on_btnFunPre_tap = buttons.on_btnFunPre_tap

  // Which offers and activities show
  readonly updateWelfBtnView = this.op(column.updateWelfBtnView)
  readonly refeshQiriBtn = this.op(column.refeshQiriBtn)
  readonly refreshSiginEightBtn = this.op(column.refreshSiginEightBtn)
  readonly updateBtnChargeVisable = this.op(column.updateBtnChargeVisable)
  readonly isShowNewHeroActBtn = this.op(column.isShowNewHeroActBtn)
  readonly newHeroActyTime = this.op(column.newHeroActyTime)
  /**
   * `update` calls this in every frame without arguments, through the bound member.
   */
  readonly isShowLimitGiftBtn = this.op(column.isShowLimitGiftBtn)
  readonly limitGiftTime = this.op(column.limitGiftTime)
  readonly onShensuoBtn = this.op(column.onShensuoBtn)
  readonly updateDailyDoEntranceEffect = this.op(column.updateDailyDoEntranceEffect)
  /**
   * This and the next come from the first-recharge module, not from `column` as the members above.
   */
  readonly updateFcBtnActive = this.op(firstRecharge.updateFcBtnActive)
  readonly updateFirstRechargeEffect = this.op(firstRecharge.updateFirstRechargeEffect)

  // Features that open
  readonly initFunLock = this.op(unlocks.initFunLock)
  readonly checkFunOpen = this.op(unlocks.checkFunOpen)
  readonly funOpen = this.op(unlocks.funOpen)
  readonly functionOpen = this.op(unlocks.functionOpen)
  readonly funIconFly = this.op(unlocks.funIconFly)
  readonly funOpenRed = unlocks.funOpenRed
  readonly updateFunPreBtnView = this.op(unlocks.updateFunPreBtnView)

  // The chat
  readonly initChat = this.op(chatPreview.initChat)
  /**
   * This and the next come from `chat`, the other members of this group from `chatPreview`.
   */
  readonly gangChatInit = chat.gangChatInit
  readonly preiveChatInit = chat.preiveChatInit
  readonly updateChats = this.op(chatPreview.updateChats)
  readonly chatHandler = chatPreview.chatHandler
  readonly faceHandler = this.op(chatPreview.faceHandler)
  readonly selectedFace = chatPreview.selectedFace

  // Tips and bubbles that invite the player
  readonly rqsGuxueOnhookReward = this.op(guixu.rqsGuxueOnhookReward)
  readonly initGuxueOnhook = this.op(guixu.initGuxueOnhook)
  readonly updateViewGuixu = this.op(guixu.updateViewGuixu)
  readonly getGuixuOnHookReward = guixu.getGuixuOnHookReward
  readonly refreshguxuRewardTip = this.op(guixu.refreshguxuRewardTip)
  readonly showGuixu = this.op(guixu.showGuixu)
  readonly reSetRaceTowerRed = guixu.reSetRaceTowerRed
  readonly _refreshWorldBossActivityStatus = this.op(eventTips._refreshWorldBossActivityStatus)
  readonly scheduleWorldBossRank = this.op(eventTips.scheduleWorldBossRank)
  readonly _refreshWorldBossRankTip = this.op(eventTips._refreshWorldBossRankTip)
  readonly bossRewardHandler = eventTips.bossRewardHandler
  readonly refreshYiShouLaiXiBtn = this.op(eventTips.refreshYiShouLaiXiBtn)
  readonly updateYiShouLaiXiTip = this.op(eventTips.updateYiShouLaiXiTip)
  readonly updateTianDaoTip = this.op(tips.updateTianDaoTip)
  readonly openTiandaoGuide = this.op(tips.openTiandaoGuide)
  readonly on_tianDaoTip_tap = this.op(tips.on_tianDaoTip_tap)
  readonly updateWorldStrongholdTip = this.op(tips.updateWorldStrongholdTip)
  readonly refreshGuildQipao = this.op(tips.refreshGuildQipao)
  readonly isShowTenLinkTip = this.op(tips.isShowTenLinkTip)
  readonly inintLoopRollNotice = this.op(notices.inintLoopRollNotice)

  // The clock, and what the main screen does for everybody
  readonly _timer = this.op(clock.startClock)
  readonly rqsCreaturIncubateTime = incubation.rqsCreaturIncubateTime
  readonly updateCreaturIncubateTime = incubation.updateCreaturIncubateTime
  readonly rechargeCb = this.op(orders.rechargeCb)
  readonly checkHighValueUserShow = orders.checkHighValueUserShow
  readonly checkHighValueRed = orders.checkHighValueRed
  readonly updateIdleTime = this.op(idleHint.updateIdleTime)
  readonly checkIdlertTime = this.op(idleHint.checkIdlertTime)
  readonly globalOnstartHandler = this.op(idleHint.globalOnstartHandler)
  /**
   * The counterpart of `globalOnstartHandler`, but without the screen: the two cannot be swapped
   * or wrapped alike.
   */
  readonly globalOnEndHandler = idleHint.globalOnEndHandler
  readonly soundHandler = this.op(sounds.soundHandler)
  readonly otherSound = sounds.otherSound
  readonly otherBgm = sounds.otherBgm
  readonly unforceGuide = this.op(guides.unforceGuide)
  readonly spSkillGuide = this.op(guides.spSkillGuide)
  readonly rectGuide = this.op(guides.rectGuide)
  readonly prefaceGuide = this.op(guides.prefaceGuide)
  /**
   * Passed on as it is, so a key event is its first argument. `onDisable` ends the listening to
   * keys.
   */
  readonly keyDown = keys.keyDown
}
