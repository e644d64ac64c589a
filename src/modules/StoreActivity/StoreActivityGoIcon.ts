/*
 * Shows the first open task of one event and hides when there is none or the event is not running.
 * `storeActId` has to be set before `rqstRefreshStoreAct` is called; that method checks the event,
 * waits while the model names another one, then asks the server and hands the task to
 * `updateWeaponView`. Once a task shows, a repeated check hides the icon when the event ends.
 */
import { Component, Label, ProgressBar, RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr, type TimerId } from '#koru/ticker/TimeMgr.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'

const RETRY_MS = 5 * SECOND_MS

/** On a summon screen: the next task of the event that belongs to it, and the way there. */
export class StoreActivityGoIcon extends Component {
  /** The screen's event. */
  storeActId = 0
  private timer: TimerId | undefined
  /**
   * Keeps the repeated check from being scheduled again with each reply.
   */
  private isWatching = false

  constructor() {
    super()
    // Listens from construction until the end, so a hidden icon still hears of a new day and can
    // come back.
    MsgMgr.on('STOREACTIVITYCHAGE', this.hide, this)
    MsgMgr.on('GAMEDAYREADY', this.rqstRefreshStoreAct, this)
    this.atEnd(() => {
      MsgMgr.off('STOREACTIVITYCHAGE', this.hide, this)
      MsgMgr.off('GAMEDAYREADY', this.rqstRefreshStoreAct, this)
      this.stopTimer()
    })
  }

  rqstRefreshStoreAct(): void {
    // A new call takes the place of a waiting retry, so two never run side by side.
    this.stopTimer()
    if (!this.valid) return
    if (!SceneModel.checkFunction(UIEnums.STOREACTIVITY, false) || !ActivityModel.activityIsValid(this.storeActId)) {
      this.hide()
      return
    }
    // The model may still name another event; the icon stays as it is and asks again after
    // `RETRY_MS`.
    if (StoreActivityModel.instance.curActivityId !== this.storeActId) {
      this.timer = TimeMgr.setTimeout(() => this.rqstRefreshStoreAct(), RETRY_MS)
      return
    }
    Http.send(14310, { activityId: this.storeActId }, ({ wheelId, taskStorageMap }) => {
      // The icon may have been destroyed while the request was under way.
      if (!this.valid) return
      const tasks = DBMgr.storeGradesActMap[this.storeActId]?.[wheelId] ?? []
      // A task without a record counts as open, just like one whose state is 0.
      const next = tasks.find(({ id }) => !taskStorageMap[id]?.state)
      this.updateWeaponView(next, next && taskStorageMap[next.id])
    })
  }

  private updateWeaponView(task: Row<'StoreGradesDB'> | undefined, record: TaskRecord | undefined): void {
    // Checks the event once more, as it may have ended before the reply came.
    this.node.active = task !== undefined && ActivityModel.activityIsValid(this.storeActId)
    if (!task || !this.node.active) return
    const { parameter } = task
    const progress = record?.progress ?? 0
    this.need('descLbl', RichText).text = DBMgr.getLang(task.describe2, parameter)
    // With 4 of 10 done the bar stands at 0.4 and the label reads `4/10`; `boxSkt` appears from 10
    // on.
    this.need('progressBar', ProgressBar).progress = progress / parameter
    this.need('progressLbl', Label).text = `${progress}/${parameter}`
    this.need('boxSkt').active = progress >= parameter
    if (!this.isWatching) this.schedule(this.refreshActivieState, 1)
    this.isWatching = true
  }

  /**
   * An arrow function in a field keeps its `this` and stays the same object, which `unschedule`
   * needs to find it.
   */
  private readonly refreshActivieState = (): void => {
    if (ActivityModel.activityIsValid(this.storeActId)) return
    this.unschedule(this.refreshActivieState)
    this.isWatching = false
    this.hide()
  }

  private hide(): void {
    this.node.active = false
  }

  private stopTimer(): void {
    clearTimeout(this.timer)
    this.timer = undefined
  }
}
