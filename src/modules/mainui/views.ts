import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { num } from '#utils/num.ts'

const CITY_MUSIC = 1001
/** How far the story scrolls the city to show one of its ends. */
const sideScrolls: Partial<Record<string, number>> = { left: 800, right: -800 }
/** An iPhone has little memory: this long after a fight it frees whatever it can. */
const RELEASE_DELAY_MS = 100
const FORCE_RELEASE_SECONDS = 999

function setActive(active: boolean, ...nodes: (Node | undefined)[]): void {
  for (const node of nodes) if (node?.valid) node.active = active
}

function hideHud(screen: MainUI): void {
  const { _topleft, _topright, _bottom, _uiLeft, _activitys, _mainTaskLayer, _chat, _bg } = screen
  setActive(false, _topleft, _topright, _bottom, _uiLeft, _activitys, _mainTaskLayer, _chat, _bg)
}

/** What both views show. */
function showBars(screen: MainUI): void {
  setActive(true, screen._topleft, screen._topright, screen._bottom, screen._uiLeft)
  screen._hangup.updateAtys()
  if (UserModel.instance.tgId) screen._mainTaskLayer.active = true
}

export function startGame(screen: MainUI): void {
  screen.black()
  if (SceneModel.istrusteeship()) return
  screen._hangup.hide()
  hideHud(screen)
  setActive(false, SceneModel.loopRollNotice)
}

export function black(screen: MainUI): void {
  screen.hideAllUI()
  screen.curtain.drop(screen.blackTimeout)
  screen.fullScreen(true)
}

export function blackTimeout(): void {
  MsgMgr.emit('BLACKTIMEOUT')
}

export function endBlack(screen: MainUI): void {
  screen.curtain.lift()
}

/** The battle has torn its fight down by now. */
export function endGame(screen: MainUI): void {
  if (SceneModel.istrusteeship()) return
  const strip = screen._hangup
  screen.soundHandler(CITY_MUSIC)
  screen.updateTop()
  screen.endBlack()
  SceneModel.fightcd = num(DBMgr.setting('THREAD_CHALLENGE_COOLING'))
  showBars(screen)
  if (!strip.isShow) screen._chat.active = true
  screen._bg.active = true
  strip.checkNext()
  if (SceneModel.backHangUp) strip.endGame()
  else strip.hide()
  screen.updateChats()
  screen.updateIdleTime()
  screen.updateTianDaoTip()
  setActive(true, SceneModel.loopRollNotice)
  if (Global.isIOS) setTimeout(() => ResMgr.checkGc(FORCE_RELEASE_SECONDS), RELEASE_DELAY_MS)
}

/** The main line goes on as after a fight, while the one that runs unseen does too. */
export function backOnStrip(screen: MainUI): void {
  screen.updateTop()
  screen._hangup.checkNext()
  screen._hangup.endGame()
}

/** A window covers the whole screen: what lies behind it need not be drawn. Fights see to that themselves. */
export function fullScreen(screen: MainUI, on: boolean, force = false): void {
  if ((SceneModel.running && !force) || SceneModel.istrusteeship()) return
  if (on) {
    hideHud(screen)
    screen._hangupnode.active = false
    return
  }
  // on the way from one such window to the next, the second may be there before the first has gone
  if (!force && UIMgr.openWindows.some(window => window.fullScreen)) return
  showBars(screen)
  if (screen._hangup.isShow) screen._hangup.forceShow()
  else setActive(true, screen._bg, screen._chat)
}

export function hideAllUI(): void {
  if (!SceneModel.istrusteeship()) UIMgr.closeAllOpen()
}

export function closeAll(leftOpen: readonly string[] = []): void {
  UIMgr.closeAllOpen(leftOpen)
}

export function goMianWay({ _hangup: strip }: MainUI, toCity: boolean): void {
  if (toCity) strip.hide()
  else strip.show()
}

export function mainUI(screen: MainUI, side: string): void {
  screen._hangup.hide()
  screen.moveBg(sideScrolls[side] ?? 0)
}

/** The way to an item's source leads into the city, where the task's finger looks for its target. */
export function mainEnter(screen: MainUI): void {
  screen._hangup.hide()
  MsgMgr.emit('TASKGUIDETARGET')
}

export function setHangUpState(screen: MainUI): void {
  screen._hangup.isShow = false
}

export function trusteeshipHandler(screen: MainUI, on: boolean): void {
  screen._trusteeshipBtn.active = on
}
