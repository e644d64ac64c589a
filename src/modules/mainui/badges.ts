import type { Node } from '#engine'
import { RedDotKeys as Key } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { RedStyleMgr } from '#managers/RedStyleMgr.ts'
import type { MainUI } from '#src/MainUI.ts'

/** Badge key -> the badge's place on the main screen. */
const places: readonly (readonly [key: number, path: string])[] = [
  [Key.MYINFO, 'topui/head/red'],
  [Key.ENHANCEMAIN, 'bottom/left/btn1/red'],
  [Key.BAG, 'bottom/left/btn2/red'],
  [Key.CREATUR, 'bottom/left/btn3/red'],
  [Key.GUBAO, 'bottom/left/btn4/red'],
  [Key.HERO, 'bottom/left/btn5/red'],
  [Key.MISSION, 'bottom/left/btn6/red'],
  [Key.ACTIVEGUBAO, 'bottom/left/btn7/red'],
  [Key.MAINTASK, 'bottom/right/main/red'],
  [Key.PQ, 'bottom/right/btnpq/red'],
  [Key.FAST, 'bottom/right/btnfast/red'],
  [Key.WORLDMAP, 'bottom/right/btn_main_zandor/red'],
  [Key.GANG, 'bottom/right/an_zhucheng_gonghui/red'],
  [Key.SUMMON, 'bg/zhong/red1'],
  [Key.SHOP, 'bg/zhong/red2'],
  [Key.LILIAN, 'bg/zhong/red6'],
  [Key.XUNXIAN, 'bg/yuan/red4'],
  [Key.GUIXU, 'bg/yuan/red5'],
  [Key.RANKS, 'bg/yuan/red7'],
  [Key.YUN, 'bg/yuan/red9'],
  [Key.HUNDUN, 'bg/yuan/red10'],
  [Key.HUNDUNDUAL, 'bg/yuan/red11'],
  [Key.COMPETITION, 'bg/yuan/red13'],
  [Key.MAIL, 'topui/head/left/btn_main_youxiang/red'],
  [Key.FRIEND, 'topui/head/left/btn_main_haoyou/red'],
  [Key.FRIENDREWARD, 'topui/head/left/btn_main_haoyou/red'],
  [Key.SIGNLNDAILY, 'topui/head/left/btnSignLn/red'],
  [Key.FUNPREVIEW, 'topui/btnFunPre/red'],
  [Key.LIMITGIFT, 'bottom/limitGiftBtn/red'],
  [Key.FIRSTRECHARGE, 'activitys/firstCharge/red'],
  [Key.ACTIVITY, 'activitys/btnact/red'],
  [Key.STOREACT, 'activitys/btn_store/red'],
  [Key.CELEBRATIONGROWTASK, 'activitys/btn_qiri/red'],
  [Key.WELFARE, 'activitys/btnWelfare/red'],
  [Key.MAIN_PAY_ADD_BTN, 'activitys/btnCharge/red'],
  [Key.DISCOUNTACT, 'activitys/btnPayGift/red'],
  [Key.EIGHTDAY, 'activitys/btnSiginEight/red'],
  [Key.WORLDBOSS, 'ui_left/btnBoss/red'],
  [Key.NEWHEROACTY, 'ui_left/btnNewHeroActy/red'],
  [Key.TIANDAOTASK, 'ui_left/btnTianDao/red'],
  [Key.DAOYUN, 'ui_left/btnYiShouLaiix/red'],
]

export function bindBadges(screen: Node): void {
  RedMgr.init()
  for (const [key, path] of places) RedMgr.bindRed(key, screen.need(path), 'MainUI')
}

/**
 * For what no event tells of: conditions that go by the clock, such as a mission that is done or an activity that ends,
 * and those that wait for a feature.
 */
export function refreshBadges(): void {
  for (const [key] of places) RedMgr.updateRed(key)
}

/** The view button tells of what is new in the other view. */
export function mainRed(screen: MainUI): void {
  const badge = screen._bottom.need('right/change/red')
  const onStrip = screen._hangup.isShow
  badge.active = onStrip ? RedMgr.mainRed() : RedMgr.hangupRed()
  RedStyleMgr.updateRedStyle(onStrip ? Key.GUIHUA : Key.RUSHI, badge)
}

/** The phone's SDK has news from the community. */
export function showTapMomentRed(screen: MainUI): void {
  if (screen.valid) screen._head.need('left/an_zhucheng_tap/red').active = true
}
