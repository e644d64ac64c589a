/*
 * Measures how long the main screen has gone untouched and signals when a player below a level
 * limit has waited too long. watchIdleTime hooks the touches and starts a repeated check, which
 * compares the clock with SceneModel.lastClickTime; a new touch resets that time and ends the
 * hint. screen._isGEnable holds whether the hint is on, so its start and its end are each emitted
 * once per hint.
 */
import type { Node, TouchInfo } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { MainUI } from '#src/MainUI.ts'
import { num } from '#utils/num.ts'

declare module '#types' {
  interface Events {
    /** A finger points at the task's bar for a player who doesn't seem to know what to do, until he does something. */
    TASKGUIDEIDLEENABLE: [taskBar: Node]
    TASKGUIDEIDLEDISABLE: []
    /** The player has tapped this node. */
    TASKGUIDETARGETPATH: [tapped: Node]
  }
}

export function watchIdleTime(screen: MainUI): void {
  screen.node.on('touchstart', screen.globalOnstartHandler, undefined, { capture: true })
  screen.node.on('touchend', screen.globalOnEndHandler, undefined, { capture: true })
  screen._taskIdlelGuideLimitLv = num(DBMgr.setting('TASK_GUIDE_GUANBI'))
  if (UserModel.instance.userLv < screen._taskIdlelGuideLimitLv) screen.schedule(screen.checkIdlertTime, 1)
  SceneModel.lastClickTime = Date.now()
  screen.updateIdleTime()
}

/** The first chapters have a waiting time of their own. */
export function updateIdleTime(screen: MainUI): void {
  // The setting holds "chapter|seconds": with "3|10", chapters up to and including 3 wait 10
  // seconds, later ones TASK_GUIDE_TIME. A player without checkpoints counts as chapter 0.
  const [lastChapter, seconds] = DBMgr.setting('TASK_GUIDE_TIME2').split('|')
  const isEarly = (UserModel.instance.threadCheckpoints?.chapterId ?? 0) <= num(lastChapter)
  screen._maxIdleTime = num(isEarly ? seconds : DBMgr.setting('TASK_GUIDE_TIME'))
}

export function checkIdlertTime(screen: MainUI): void {
  if (UserModel.instance.userLv >= screen._taskIdlelGuideLimitLv) {
    screen.unschedule(screen.checkIdlertTime)
    endHint(screen)
    return
  }
  // `!== false` also treats a `_game` that is not set yet as busy, which holds until startUp has
  // found the node.
  const isBusy = PlotMgr.ploting || GuideMgr.guiding || screen._game?.active !== false || SceneModel.kunlun
  if (isBusy || screen._isGEnable || !screen._mainTaskLayer.active) return
  if ((Date.now() - SceneModel.lastClickTime) / SECOND_MS <= screen._maxIdleTime) return
  // A window open at this moment restarts the wait instead of bringing the hint.
  if (UIMgr.openWindows.length) SceneModel.lastClickTime = Date.now()
  else {
    screen._isGEnable = true
    MsgMgr.emit('TASKGUIDEIDLEENABLE', screen._mainTaskLayer)
  }
}

function endHint(screen: MainUI): void {
  if (screen._isGEnable) MsgMgr.emit('TASKGUIDEIDLEDISABLE')
  screen._isGEnable = false
}

export function globalOnstartHandler(screen: MainUI): void {
  SceneModel.lastClickTime = Date.now()
  endHint(screen)
  MsgMgr.emit('CLOSETIANDAOGUIDE')
}

export function globalOnEndHandler({ target }: TouchInfo): void {
  MsgMgr.emit('TASKGUIDETARGETPATH', target)
}
