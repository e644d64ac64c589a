import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { MINUTE, SECOND_MS } from '#koru/utils/time.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { HeavenlyGateSummonModel } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { refreshBadges } from './badges.ts'

declare module '#types' {
  interface Messages {
    /** Its reply only brings what the new game day has changed. */
    10005: { ask: object; answer: object }
  }
  interface Events {
    /** The tasks of the day are here. */
    DAILYUPDATE: []
    /** A new game day has begun. What it changes is still being asked for; windows load anew at "GAMEDAYREADY". */
    UPDATEFIVECLOCK: []
  }
}

/** Seconds between two signs of life; what has changed comes back with the answer. */
const KEEP_ALIVE = 120
/** Frames that stay away for longer than this were not just slow. */
const SLEEP_MS = 10 * SECOND_MS

/** Keeps the player's data up to date for as long as the main screen lives. A new day waits for the end of a fight. */
export function startClock(screen: MainUI): void {
  screen._next0Time = SceneModel.getNextRefreshTime(0)
  screen._nextTime = SceneModel.getEveryDayRefreshTime()
  let lastTick = Date.now()
  screen.schedule(() => {
    const hasSlept = Date.now() - lastTick > SLEEP_MS
    lastTick = Date.now()
    if (!SceneModel.isWatchingFight()) tickSecond(screen)
    if (hasSlept) wakeUp(screen)
  }, 1)
  MsgMgr.on('LINEBACK', () => wakeUp(screen))
  screen.schedule(() => keepAlive(screen), KEEP_ALIVE)
  screen.schedule(refreshBadges, MINUTE)
}

function keepAlive(screen: MainUI): void {
  askFor(Reason.REFRESH, () => {
    screen.rqsGuxueOnhookReward()
    Http.send(13712)
  })
}

/** What is polled is overdue, and so is what was asked without a line. */
function wakeUp(screen: MainUI): void {
  keepAlive(screen)
  refreshBadges()
  if (screen._hangup.isLive) screen._hangup.rqstHangup()
  MsgMgr.emit('AWAKE')
}

function tickSecond(screen: MainUI): void {
  const now = UserModel.instance.servertime
  if (now >= screen._next0Time) askFor(Reason.LOAD, () => passMidnight(screen))
  if (now >= screen._nextTime) {
    // the answer to what was asked a moment ago is yesterday's
    Http.forgetQuestions()
    Http.track(
      () => askFor(Reason.LOAD, () => beginGameDay(screen)),
      () => {
        // who has slept through several runs of an activity only now knows the one that is on
        showEvents(screen)
        refreshBadges()
        MsgMgr.emit('GAMEDAYREADY')
      },
    )
  }
  const isEscortTime = EscortModel.isOpenActivityTime()
  if (isEscortTime !== screen._isEscortTime) {
    screen._isEscortTime = isEscortTime
    RedMgr.updateRed(RedMgr.ESCORT)
  }
  screen.updateCreaturIncubateTime()
  GuildDuelModel.followPhase()
}

function passMidnight(screen: MainUI): void {
  screen._next0Time = SceneModel.getNextRefreshTime(0)
  UserModel.instance.changeDay()
  ActivityModel.rqstActivityInfoList()
  screen._refreshWorldBossActivityStatus()
  screen.reSetRaceTowerRed()
}

function showEvents(screen: MainUI): void {
  screen._refreshWorldBossActivityStatus()
  screen.refreshSiginEightBtn()
  screen.refeshQiriBtn()
}

function beginGameDay(screen: MainUI): void {
  screen._nextTime = SceneModel.getEveryDayRefreshTime()
  askDailyTasks()
  ActivityModel.rqstActivityInfoList()
  HeavenlyGateSummonModel.requestDetailData()
  showEvents(screen)
  ShopModel.instance.rqstInfoDataMap()
  MsgMgr.emit('UPDATEFIVECLOCK')
  Http.send(10005, {})
  screen.checkHighValueRed()
}

/**
 * Game time runs at the speed of the fight, and stands still in a pause and while the tutorial holds it. Answers the
 * seconds of the frame at that speed; in a pause they are the frame's own.
 */
export function tickGameTime(dt: number): number {
  let passed = dt
  if (!Global.pause && !GuideMgr.pause) {
    passed *= Global.rate
    TickerMgr.instance.doTick(passed)
  }
  ResMgr.checkGc(passed)
  return passed
}

export function askDailyTasks(): void {
  Http.send(10809, {}, tasks => {
    UserModel.instance.dailyDB = tasks
    MsgMgr.emit('DAILYUPDATE')
  })
}
