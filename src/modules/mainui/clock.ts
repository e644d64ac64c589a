import type { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'

declare module '#types' {
  interface Events {
    /** The tasks of the day are here. */
    DAILYUPDATE: []
    /** A new game day has begun. */
    UPDATEFIVECLOCK: []
  }
}

/** Seconds between two signs of life; what has changed comes back with the answer. */
const KEEP_ALIVE = 120

/** Keeps the player's data up to date for as long as the main screen lives. A new day waits for the end of a fight. */
export function startClock(screen: Component): void {
  let midnight = SceneModel.getNextRefreshTime(0)
  let refresh = SceneModel.getEveryDayRefreshTime()
  screen.schedule(() => {
    if (SceneModel.running) return
    const { servertime } = UserModel.instance
    if (servertime >= midnight) {
      midnight = SceneModel.getNextRefreshTime(0)
      ActivityModel.rqstActivityInfoList()
    }
    if (servertime >= refresh) {
      refresh = SceneModel.getEveryDayRefreshTime()
      UserModel.instance.changeDay()
      askDailyTasks()
      ActivityModel.rqstActivityInfoList()
      MsgMgr.emit('UPDATEFIVECLOCK')
    }
  }, 1)
  screen.schedule(() => Http.send(13712), KEEP_ALIVE)
}

/** Game time runs at the speed of the fight, and stands still in a pause and while the tutorial holds it. */
export function tickGameTime(dt: number): void {
  let passed = dt
  if (!Global.pause && !GuideMgr.pause) {
    passed *= Global.rate
    TickerMgr.instance.doTick(passed)
  }
  ResMgr.checkGc(passed)
}

export function askDailyTasks(): void {
  Http.send(10809, {}, tasks => {
    UserModel.instance.dailyDB = tasks
    MsgMgr.emit('DAILYUPDATE')
  })
}
