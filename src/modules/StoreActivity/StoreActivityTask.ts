/*
 * Runs the event's main page: a countdown, the tasks of the current wheel and the reward for
 * completing that wheel. init dresses the page from the model and requests the wheel's state,
 * which is kept in _data and drawn as task list and reward. Claiming a task merges the new records
 * into that state and redraws; claiming the wheel's reward runs init again, so that a new wheel
 * can appear. Both claims use the activityId kept by the last init.
 */
import { Countdown } from '#common/Countdown.ts'
import { type Stage, stageOf } from '#common/claims.ts'
import { captionedTimeLeft } from '#common/timeLeft.ts'
import { Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import { GameTool } from '#utils/GameTool.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import type { WheelState } from './messages.ts'
import { wheelCount } from './rules.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { StorePage } from './StorePage.ts'

const ATLAS = 'ui/StoreActivity'
const SCROLL_DELAY = 0.1

/** Claimable ones come first, claimed ones last. */
export function wheelTaskStage({ taskId, progress, state }: TaskRecord): Stage {
  // A task without a configured row needs 0 points, so it counts as reached.
  return stageOf(progress >= (DBMgr.data.StoreGradesDB[taskId]?.parameter ?? 0), state)
}

/** The event's countdown and its current wheel, with the ways to its summon, tasks and packs. */
export class StoreActivityTask extends StorePage {
  private readonly model = StoreActivityModel.instance
  private readonly list = this.need('panel/scrollview', UIScrollView<TaskRecord>)
  /** The event on show. Once another one has begun, the server refuses its claims and the change tip opens. */
  private activityId = 0
  /**
   * The last state from the server; later claims are merged into it, and the reward area is drawn
   * from it.
   */
  private _data: WheelState | undefined
  private _taskList: TaskRecord[] = []

  override onLoad(): void {
    RedMgr.bindRed(RedMgr.STOREACTSUBTASK, this.need('btn_yijiwabao_renwu/red'), UIEnums.STOREACTIVITY)
    RedMgr.bindRed(RedMgr.STOREACTGIFT, this.need('btn_yijiwabao_libao/red'), UIEnums.STOREACTIVITY)
    // Adds to the present position, so it must run once for the node; a second run would shift the
    // button again.
    this.need('btn_go').x += edgeShift()
    this.hear('STOREACTIVITYTASKUPDATE', this.taskGetHandler)
    // This button claims the wheel's reward; single tasks are claimed through the event above.
    onRequestTap(this.need('pulic_btn_yellow'), () => this.onBtnGet())
    this.need('btn_go').on('touchend', () => this.onBtnGo())
    this.need('btn_yijiwabao_renwu').on('touchend', () => this.onBtnSubTask())
    this.need('btn_yijiwabao_libao').on('touchend', () => this.onBtnGift())
  }

  load(): void {
    this.init()
  }

  private init(): void {
    const { model } = this
    const activityId = model.curActivityId ?? 0
    // Fixed before the request, so that the claims and the wheel count refer to the event being
    // drawn.
    this.activityId = activityId
    this.need('bg', Sprite).src = `imgs/${model.taskBg}`
    this.need('dk_jbfs_biaoti', Sprite).src = `${ATLAS}#${model.titleImg}`
    this.need('dk_common_xiaoheidi', Sprite).src = `${ATLAS}#${model.taskTimerBg}`
    this.need('lb_time').color = model.taskTimerColor
    this.need('btn_go/CTKaiTiSJ', Label).text = model.goUIName
    this.updateTimer(ActivityModel.activityEndTime(activityId) ?? 0)
    this.request(14310, { activityId }, state => {
      this._data = state
      // The task list must be built first, because the reward area judges completeness by it.
      this.initTask()
      this.initWheelReward()
    })
  }

  private updateTimer(end: number): void {
    Countdown.start(this.need('lb_time'), end, { roundDown: true, format: captionedTimeLeft })
  }

  private initTask(): void {
    if (!this._data) return
    const { wheelId, taskStorageMap } = this._data
    // Reads as the current wheel out of all, such as 2/5.
    this.need('panel/lb_progress', Label).text = `${wheelId}/${wheelCount(this.activityId)}`
    // The server's map may hold tasks of several wheels; the filter keeps those whose configured
    // wheel is the current one and drops ids without a configured row.
    this._taskList = Object.values(taskStorageMap)
      .filter(({ taskId }) => DBMgr.data.StoreGradesDB[taskId]?.wheel === wheelId)
      .sort((a, b) => a.taskId - b.taskId)
    this.showTasks()
  }

  private showTasks(): void {
    this._taskList.sort((a, b) => this.taskSort(a, b))
    this.list.setDataList(this._taskList)
    // Scheduled after the data has been set, so the list jumps back to its start once the new
    // order is in place.
    this.scheduleOnce(() => this.list.moveToBigen(), SCROLL_DELAY)
  }

  private taskSort(a: TaskRecord, b: TaskRecord): number {
    // Stage comes first; equal stages give 0 and fall through to the task id, which keeps the
    // order fixed.
    return wheelTaskStage(a) - wheelTaskStage(b) || a.taskId - b.taskId
  }

  private taskGetHandler(taskId: number): void {
    // Wrapped before sending: if the page is no longer shown when the answer comes, the reward tip
    // still appears but the page is not redrawn.
    const redraw = this.whileShown((records: WheelState['taskStorageMap']) => {
      if (!this._data) return
      this._data.taskStorageMap = records
      // Keeps the same set of tasks and swaps in their new records. A task missing from the answer
      // keeps its old record instead of vanishing.
      this._taskList = this._taskList.map(record => records[record.taskId] ?? record)
      this.showTasks()
      this.refreshWheelReward()
    })
    Http.send(14311, { activityId: this.activityId, taskId }, reply => {
      TipMgr.modifyRewardDataTip(reply.itemNumMap, reply.shareResult)
      redraw(reply.taskStorageMap)
    })
  }

  private initWheelReward(): void {
    this.refreshWheelReward()
  }

  private refreshWheelReward(): void {
    const { wheelId = 0, receiveState = false } = this._data ?? {}
    // The length check is needed because every is true for an empty list, which would otherwise
    // show the wheel as complete before any tasks are known. It is state that counts here, not
    // progress: a task that is reached but not yet claimed leaves the wheel unfinished.
    const isComplete = this._taskList.length > 0 && this._taskList.every(({ state }) => state)
    GameTool.updateItems(this.need('reward'), this.model.getRewards(wheelId), true, { geted: receiveState })
    this.need('unfinished').active = !isComplete
    // The button appears between the two other states: once the wheel is complete and until its
    // reward has been received.
    this.need('pulic_btn_yellow').active = isComplete && !receiveState
    this.need('finish').active = receiveState
  }

  private onBtnGet(): void {
    const reload = this.whileShown(({ taskStorageMap, receiveState }: Omit<WheelState, 'wheelId'>) => {
      // The answer has no wheelId, so the old one stays until init has fetched the state again.
      if (this._data) Object.assign(this._data, { taskStorageMap, receiveState })
      this.init()
    })
    // The same request as for a task, but without a taskId it claims the wheel's reward.
    Http.send(14311, { activityId: this.activityId }, reply => {
      TipMgr.modifyRewardDataTip(reply.itemNumMap, reply.shareResult)
      reload(reply)
    })
  }

  private onBtnGo(): void {
    // Read before the store is hidden, then shown in its place.
    const { goUI } = this.model
    UIMgr.hide(UIEnums.STOREACTIVITY)
    UIMgr.show(goUI)
  }

  private onBtnSubTask(): void {
    UIMgr.show(UIEnums.STOREACTIVITYSUBTASK)
  }

  private onBtnGift(): void {
    UIMgr.show(UIEnums.STOREACTIVITYGIFT)
  }
}
