/*
 * Brings the main screen to life after a login, in a fixed order: settings, handlers, the player's
 * own display, requests, entrances, services, tips. startUp sets that order and the private
 * functions below each carry out one stage on the same screen. Requests are only sent here; their
 * answers arrive later, so those that touch the screen first check that it is still valid.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { TestMgr } from '#managers/TestMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { loadGuildSkills } from '#modules/guild/membership.ts'
import { MainTaskLayer } from '#modules/MainTaskLayer.ts'
import { RewardFloatingTextMgr } from '#modules/RewardFloatingTextMgr.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'
import { TaskFinishTip } from '#modules/taskguide/TaskFinishTip.ts'
import { TaskGuide } from '#modules/taskguide/TaskGuide.ts'
import { Global } from '#src/Global.ts'
import { HangUp } from '#src/HangUp.ts'
import type { MainUI } from '#src/MainUI.ts'
import { int } from '#utils/num.ts'
import { bindBadges } from './badges.ts'
import { bindButtons } from './buttons.ts'
import { bindChatPreview } from './chatPreview.ts'
import { bindCity } from './city.ts'
import { askDailyTasks } from './clock.ts'
import { listen } from './events.ts'
import { hostGuides } from './guides.ts'
import { watchIdleTime } from './idleHint.ts'
import { hearKeys } from './keys.ts'
import { applyGameSettings, readSettings } from './settings.ts'

/** Seconds: the screen comes first, then the push channel. */
const CHAT_DELAY = 2

/** Everything that happens once after a login. */
export function startUp(screen: MainUI): void {
  enterGame()
  wireUp(screen)
  showPlayer(screen)
  screen.scheduleOnce(screen.initChat, CHAT_DELAY)
  askForPlayerData(screen)
  showEntrances(screen)
  startServices(screen)
  showTips(screen)
  // Set after watchIdleTime has run; until then the idle check sees no game node and does nothing.
  screen._game = screen.find('game/Game')
  // The battle hears these two first: it registers in its own start, which is over by the next frame.
  screen.scheduleOnce(() => {
    MsgMgr.on('STARTGAME', screen.startGame)
    MsgMgr.on('ENDGAME', screen.endGame)
  })
  screen._timer()
  Global.platform?.setRoleInfo()
}

function enterGame(): void {
  Global.platform?.enterGame()
  // Has to precede readSettings: it sets the usual frame rate, which readSettings lowers to 30 for
  // a player who switched the high rate off. The other way round, that choice would be
  // overwritten.
  applyGameSettings()
  readSettings()
  if (Global.platform) {
    Global.platform.enabledBgm = Global.bgm
    Global.platform.enabledSound = Global.sound
  }
  // Only the access to `instance` matters; the value is dropped.
  if (Global.isLocal) void TestMgr.instance
  UserModel.instance.updateHeroList()
}

function wireUp(screen: MainUI): void {
  bindButtons(screen)
  bindCity(screen)
  bindChatPreview(screen)
  Object.assign(globalThis, { showTapMomentRed: screen.showTapMomentRed })
  // without a question the window only loads
  UIMgr.dispatch(UIEnums.ALERT, 'TIPALERT')
  bindBadges(screen.node)
  listen(screen)
  hostGuides(screen.node)
  hearKeys(screen)
}

function showPlayer(screen: MainUI): void {
  screen.updateTop()
  // Needed before showEntrances and showTips, since initFunLock updates the strip's activities and
  // the ten-summon tip reads whether it is shown.
  screen._hangup = new HangUp(screen.node)
  screen._hangup.show()
  screen.showName()
  screen.updateHead()
}

function askForPlayerData(screen: MainUI): void {
  Http.send(13101, {}, ({ atlasMap }) => {
    // The atlas belongs to the model and is stored even if the screen has gone; only the redraw
    // needs a valid screen. An answer without a map counts as empty. The attributes are marked
    // dirty before updateFight runs.
    SceneModel.atlas = atlasMap ?? {}
    AttMgr.dirty = true
    if (screen.valid) screen.updateFight()
  })
  Http.send(15101, {}, ({ activityCallGodList }) => {
    // Only the first entry of the list is kept; an empty or absent list gives an empty object.
    if (screen.valid) UserModel.instance.newHeroActyCallRed = activityCallGodList?.[0] ?? {}
  })
}

function showEntrances(screen: MainUI): void {
  // Records which features are open already, so that checkFunOpen later announces only those that
  // open afterwards. Without this, each open feature would count as new.
  screen.initFunLock()
  screen.updateNameView()
  screen.updateFcBtnActive()
  screen.updateWelfBtnView()
  screen._refreshWorldBossActivityStatus()
  screen.isShowNewHeroActBtn()
  screen.scheduleWorldBossRank()
  screen.updateBtnChargeVisable()
  screen.updateTianDaoTip()
  screen.updateFunPreBtnView()
  screen.refreshYiShouLaiXiBtn()
  screen.refreshGuildQipao()
  screen.initPos()
}

function startServices(screen: MainUI): void {
  watchIdleTime(screen)
  new RewardFloatingTextMgr(screen.need('top'))
  new MainTaskLayer(screen._mainTaskLayer)
  // The setting is text, so it is turned into a whole number once here.
  screen._onhookLimitTime = int(DBMgr.setting('GUIXU_RETURN_TIME'))
  Http.send(13201, {}, reply => {
    UserModel.instance.comActInfoMap = reply
  })
  ShopModel.instance.rqstInfoDataMap()
  if (UserModel.instance.inGang) loadGuildSkills()
  new TaskGuide(screen.node)
  new TaskFinishTip(screen.node)
  PlotMgr.init()
  GuideMgr.init()
  askDailyTasks()
  screen.rqsCreaturIncubateTime()
  screen.rqsGuxueOnhookReward()
}

function showTips(screen: MainUI): void {
  screen.refreshSiginEightBtn()
  screen.refeshQiriBtn()
  screen.refreshguxuRewardTip()
  screen.updateWorldStrongholdTip()
  // Without an argument this sets at most the badge; the window of the offer opens only when
  // `true` is passed, as rechargeCb does after an order.
  screen.checkHighValueUserShow()
  screen.inintLoopRollNotice()
  screen.isShowTenLinkTip()
  screen.updateFirstRechargeEffect()
  screen.updateDailyDoEntranceEffect()
}
