/*
 * Shows the milestones of the event's points above a list with the current task of each chain.
 * Opening or flushing the window requests the state, stores it in the model and redraws the three
 * areas from there. Claims go through one method for a single milestone and for all finished tasks
 * alike; its answer replaces the task records in the model before anything is redrawn.
 */
import { Stage } from '#common/claims.ts'
import { showTierDot, spreadSlots, TierTrack } from '#common/TierTrack.ts'
import { Label } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { currentOfGroups, type Standing, standingOf, type Task } from '#modules/Daily/standing.ts'
import type { Answer } from '#types'
import { StoreActivityModel } from './StoreActivityModel.ts'

/**
 * length is the full width of the bar and also the stretch over which the slots are spread, so bar
 * and slots stay on one scale.
 */
export const POINTS_BAR = { length: 808, start: 20 } as const

type Milestone = Standing & { prize: Task['rewardItemsId'][0] | undefined }

/** The milestones of the event's points, and the chains of tasks beside the wheels. */
export class StoreActivitySubTask extends UIBase {
  private readonly model = StoreActivityModel.instance
  private readonly list = this.need('scrollView', UIScrollView<Standing>)
  private readonly slots = new TierTrack<Milestone>(this.need('reward/content'), {
    cell: 'reward',
    claim: milestone => this.claimMilestone(milestone),
    draw: (slot, { task, need, stage }) => {
      slot.name = `${task.id}`
      // The dot is lit as soon as the milestone is reached, whether or not its prize has been
      // claimed.
      showTierDot(slot.need('dian'), stage !== Stage.UNDER_WAY)
      slot.need('lb_1', Label).text = need
    },
  })

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    // Sent by the button of a task row; it carries no task id.
    this.hear('STOREACTIVITYSUBTASKGET', this.taskGetHandler)
  }

  override start(): void {
    this.initView()
  }

  override flushData(): void {
    this.initView()
  }

  private get activityId(): number {
    return this.model.curActivityId ?? 0
  }

  private initView(): void {
    this.request(14312, { activityId: this.activityId }, reply => {
      this.model.SubTaskData = reply
      this.refreshView()
    })
  }

  private refreshView(): void {
    this.refreshProgress()
    this.refreshProgressReward()
    this.refreshTaskList()
  }

  private get milestones(): Milestone[] {
    // Built anew at each call, so the standing follows the records that the last answer put into
    // the model.
    return this.model.subPiontTask.map(task => {
      return { ...standingOf(task, this.model.taskStoreGradesMap), prize: task.rewardItemsId[0] }
    })
  }

  private refreshProgress(): void {
    // The last milestone gives the scale of the whole bar; without milestones the bar is left as
    // it is.
    const last = this.milestones.at(-1)
    if (!last) return
    const { length, start } = POINTS_BAR
    // The start is added to the share and the sum is capped. With a need of 100, 0 points give 20,
    // 50 give 424, and 100 would give 828 but stop at 808.
    this.need('reward/progressBar').width = Math.min(length, (last.progress / last.need) * length + start)
    this.need('reward/lb_1', Label).text = last.progress
  }

  private refreshProgressReward(): void {
    this.slots.show(this.milestones)
    // Spreading comes after show, which first brings the slots in line with the milestones.
    spreadSlots(this.need('reward/content'), POINTS_BAR.length)
  }

  private claimMilestone({ task }: Milestone): void {
    this.claim(task.id, () => this.refreshProgressReward())
  }

  private refreshTaskList(): void {
    this.list.setDataList(currentOfGroups(this.model.subtaskGroupMap, this.model.taskStoreGradesMap))
    this.list.moveToBigen()
  }

  /** One request claims all tasks that are done. */
  private taskGetHandler(): void {
    // Claims nothing until the first answer has filled the model.
    if (this.model.SubTaskData) this.claim(undefined, () => this.refreshView())
  }

  private claim(taskId: number | undefined, redraw: () => void): void {
    const { activityId } = this
    // Wrapped before sending, so that an answer arriving after the window has closed still shows
    // the rewards and updates the model but draws nothing.
    const redrawWhileOpen = this.whileOpen(redraw)
    // With a taskId one milestone is claimed; without it the request covers the finished tasks.
    Http.send(14313, taskId ? { activityId, taskId } : { activityId }, (reply: Answer<14313>) => {
      TipMgr.modifyRewardDataTip(reply.itemNumMap, reply.shareResult)
      this.model.taskStoreGradesMap = reply.taskStoreGradesMap
      redrawWhileOpen()
    })
  }
}
