/*
 * Connects the main screen's buttons with what they open. bindButtons attaches the handlers once,
 * by node path or for all children of a group. Grouped buttons share a handler that tells them
 * apart by node name: bottomHandler and leftHandler pick out their special cases and pass the rest
 * to uiLeftBtnHandler, which looks the window up in a table. The hubs of activities go through
 * showActivityUI, which first checks that the group has something to open.
 */
import type { TouchInfo } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { UserModel } from '#model/UserModel.ts'
import { WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'

/**
 * The one button beneath the portrait that calls the platform's SDK instead of opening a window;
 * bindButtons hides it at first.
 */
const COMMUNITY = 'an_zhucheng_tap'
const OWN_HEROES_TAB = 1

/** The buttons that do nothing but open a window, by their names. */
const windows: Partial<Record<string, UIEnums>> = {
  btn1: UIEnums.ENHANCEMAIN,
  btn2: UIEnums.NEWBAG,
  btn3: UIEnums.CREATURMAINUI,
  btn4: UIEnums.GUBAO,
  btn6: UIEnums.DAILY,
  btn7: UIEnums.ACTIVEGUBAO,
  btn_main_youxiang: UIEnums.MAILBOX,
  btn_main_haoyou: UIEnums.FRIEND,
  btnSignLn: UIEnums.SIGNINDAILY,
  btnTianDao: UIEnums.TIANDAOTASK,
  btnNewHeroActy: UIEnums.NEWHEROACTYMAIN,
  btnYiShouLaiix: UIEnums.DAOYUN,
}

/**
 * The handlers are handed over without their receiver, so they must not count on "this" unless the
 * screen has bound them.
 */
export function bindButtons(screen: MainUI): void {
  const handlers: Record<string, (touch: TouchInfo) => void> = {
    'topui/head/touXiang': screen.headHandler,
    'topui/btnFunPre': screen.on_btnFunPre_tap,
    'topright/add1': screen.add1Handler,
    'topright/add2': screen.add2Handler,
    'bottom/right/change': screen.bottomHandler,
    'bottom/limitGiftBtn': screen.limitGiftHandler,
    'activitys/btnWelfare': screen.on_btnWelfare_tap,
    'activitys/firstCharge': screen.on_btnFirstCharge_tap,
    'activitys/btn_qiri': screen.onCLickBtnqiriBtn,
    'activitys/btn_store': screen.onBtnStoreActivity,
    'activitys/btnact': screen.actHandler,
    'activitys/btnCharge': screen.on_btnCharge_tap,
    'activitys/btnPayGift': screen.on_btnPayGift_tap,
    'activitys/btnSiginEight': screen.onClickEightDaySign,
    'activitys/btn_shensuo': screen.onShensuoBtn,
    'ui_left/btnBoss': screen._onActivityBoss,
    'ui_left/btnBoss/tip_reward': screen.bossRewardHandler,
    'ui_left/btnTianDao': screen.uiLeftBtnHandler,
    'ui_left/btnTianDao/tip': screen.on_tianDaoTip_tap,
    'ui_left/btnNewHeroActy': screen.uiLeftBtnHandler,
    'ui_left/btnYiShouLaiix': screen.uiLeftBtnHandler,
    'ui_left/btnYiShouLaiix/rewardGroup': screen.bossRewardHandler,
    'bg/yuan/GuixuTip': screen.showGuixu,
  }
  for (const [path, handler] of Object.entries(handlers)) screen.need(path).on('touchend', handler)
  // A button added to this group is wired without further code, but needs an entry in the windows
  // table or a case in bottomHandler to do anything.
  for (const button of screen._bottom.need('left').children) button.on('touchend', screen.bottomHandler)
  for (const button of screen._head.need('left').children) button.on('touchend', screen.leftHandler)
  screen._head.need(`left/${COMMUNITY}`).active = false
}

/**
 * The name is that of the node that listens, not of a child under the finger. A name that the
 * table lacks is ignored.
 */
export function uiLeftBtnHandler({ currentTarget: { name } }: TouchInfo): void {
  const window = windows[name]
  if (window) UIMgr.show(window)
}

/**
 * "btn5" is missing from the windows table because the hero list is opened with a tab as argument,
 * which the table can't express.
 */
export function bottomHandler(screen: MainUI, touch: TouchInfo): void {
  const { name } = touch.currentTarget
  if (name === 'change') switchView(screen)
  else if (name === 'btn5') UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', OWN_HEROES_TAB)
  else uiLeftBtnHandler(touch)
}

/**
 * The strip's own isShow decides the direction, so one button serves both ways and no second flag
 * has to be kept in step.
 */
function switchView(screen: MainUI): void {
  const strip = screen._hangup
  screen.openTiandaoGuide()
  if (strip.isShow) strip.hide()
  else {
    RedMgr.updateRed(RedMgr.PQ)
    strip.show()
  }
  screen.isShowTenLinkTip()
}

/** The small buttons beneath the portrait. */
export function leftHandler(touch: TouchInfo): void {
  const button = touch.currentTarget
  if (button.name !== COMMUNITY) {
    uiLeftBtnHandler(touch)
    return
  }
  // Without a platform the call is skipped, yet the badge is still cleared.
  Global.platform?.callSDK('showMoment')
  button.need('red').active = false
}

export const headHandler = (): void => UIMgr.show(UIEnums.MYINFO)
export const add1Handler = (): void => TipMgr.itemWay(ItemEnums.GOLD)
export const add2Handler = (): void => TipMgr.getItem(ItemEnums.COIN)
export const on_btnFunPre_tap = (): void => UIMgr.show(UIEnums.FUNPREVIEW)
export const onCLickBtnqiriBtn = (): void => UIMgr.show(UIEnums.CELEBRATIONGROWTASK)
export const onBtnStoreActivity = (): void => UIMgr.show(UIEnums.STOREACTIVITY)
export const onClickEightDaySign = (): void => UIMgr.show(UIEnums.CELEBRATIONSIGNIN)
export const on_btnCharge_tap = (): void => TipMgr.showPayUI()
export const actHandler = (): void => showActivityUI(ActivityGroup.ACTIVITIES)
export const on_btnPayGift_tap = (): void => showActivityUI(ActivityGroup.DISCOUNTS)

export function on_btnFirstCharge_tap(): void {
  SceneModel.chargeEvt('1', '6')
  UIMgr.show(UIEnums.FIRSTCHARGE)
}

export function limitGiftHandler(): void {
  limitGiftModel.isShowGiftTip = false
  UIMgr.show(UIEnums.LIMITGIFT)
}

/**
 * Three outcomes: the preview while the feature is locked, the boss window while its activity
 * runs, and nothing at all if the feature is open but no such activity is on.
 */
export function _onActivityBoss(): void {
  if (!SceneModel.funOpen(Feature.WORLD_BOSS)) UIMgr.show(UIEnums.ACTIVITYWORLDBOSSPREVIEW)
  else if (ActivityModel.isTemplateActivity(WORLD_BOSS_TEMPLATE)) UIMgr.show(UIEnums.ACTIVITYWORLDBOSS)
}

/** A questionnaire that was opened may have been answered since, and then no longer belongs into the hub. */
export function on_btnWelfare_tap(screen: MainUI): void {
  // Without a questionnaire there is nothing to ask the server, and the hub opens at once.
  if (!SceneModel.isQuestionAct) {
    screen.showActivityUI()
    return
  }
  Http.send(13201, {}, reply => {
    const user = UserModel.instance
    // A reply is taken over whole only if no activity info is held yet; otherwise just its survey
    // list is replaced and the other fields stay.
    user.comActivityInfoMap ??= reply
    user.comActivityInfoMap.surveyList = reply.surveyList
    // The screen may be gone when the reply arrives; the fresh list is kept all the same.
    if (screen.valid) screen.showActivityUI()
  })
}

/** Opens a hub at the first of its activities. */
export function showActivityUI(group: number = ActivityGroup.WELFARE): void {
  // An empty group leaves first undefined, and an activity without an entry in activityUIMap
  // leaves window undefined; both end in the same tip. Only the welfare hub is told the activity's
  // id, the others are opened by window alone.
  const [first] = SceneModel.activityOPenList(group)
  const window = first && SceneModel.activityUIMap[first.activityId]
  if (!window) TipMgr.langTip(1483 /* 当前没有进行中的活动 */)
  else if (group === ActivityGroup.WELFARE) UIMgr.jumpPage(window, first.id)
  else UIMgr.show(window)
}
