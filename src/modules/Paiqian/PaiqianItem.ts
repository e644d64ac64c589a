/*
 * Draws one dispatch task as a list cell and keeps its countdown going. `showItem` stores the task
 * and fills in what its mission fixes; `updateTime` then derives the buttons and the bar from the
 * start time and the server's clock. While the task runs, `update` repeats that step about once a
 * second. Taps just emit an event with the current task and leave the work to whoever hears it.
 */
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import { PaiqianModel } from './PaiqianModel.ts'
import { type DispatchTaskRecord, formatTime, isFinished, missionOf, secondsLeft } from './rules.ts'

export const BAR_WIDTH = 283
/** Of the title, from one star on. */
const STAR_COLORS = ['#5b636f', '#55723e', '#49658f', '#6d4783', '#7f522d', '#7b3b3b'] as const

/** One task on the dispatch board. */
export class PaiqianItem extends Component implements ListCell<DispatchTaskRecord> {
  private readonly progress = this.need('progress')
  private readonly bar = this.need('progress/bar', Sprite)
  private readonly dispatchButton = this.need('btn_go')
  private readonly speedUpButton = this.need('btn_jiasu')
  private readonly claimButton = this.need('btn_get')
  private task: DispatchTaskRecord | undefined
  private sinceUpdate = 0

  override onLoad(): void {
    this.need('btn_jiasu/cost/num', Label).text = DBMgr.setting('TASK_DISPATCH_ACCELERAATE_CONSUME')
    // The handlers read `task` at the moment of the tap, so binding them once is enough even when
    // the cell is given another task.
    this.dispatchButton.on('touchend', () => this.task && MsgMgr.emit('PAIQIANTASK', this.task))
    this.speedUpButton.on('touchend', () => this.task && MsgMgr.emit('PaiqianJiasu', this.task))
    onRequestTap(this.claimButton, () => this.task && MsgMgr.emit('Paiqianrenwulingqu', this.task))
  }

  showItem(task: DispatchTaskRecord): void {
    const mission = missionOf(task)
    this.task = task
    if (!mission) return
    this.need('tag', Sprite).src = `ui/Paiqian#dk_paiqian_rwlx${mission.star}`
    this.need('name', Label).text = mission.name
    // One star takes the first colour; a count outside the table falls back to it as well.
    this.need('name').color = STAR_COLORS[mission.star - 1] ?? STAR_COLORS[0]
    GameTool.updateItems(this.need('rewards'), mission.rewardClearId)
    this.need('btn_go/cost/num', Label).text = int(mission.consume[1])
    this.need('duration/lb', Label).text = this.formatTime(mission.time)
    this.updateTime()
  }

  override update(dt: number): void {
    // The speed-up button is active just while a task runs, so waiting and finished cells skip the
    // countdown.
    if (!this.speedUpButton.active) return
    this.sinceUpdate += dt
    if (this.sinceUpdate <= 1) return
    this.sinceUpdate = 0
    this.updateTime()
    // True only on the tick in which the task finishes, since later frames stop at the first
    // check. The red dot is thus updated once.
    if (this.claimButton.active) RedMgr.updateRed(RedMgr.PQ)
  }

  updateTime(): void {
    const { task } = this
    if (!task) return
    const started = task.startTime > 0
    const finished = isFinished(task, PaiqianModel.now)
    this.dispatchButton.active = this.need('duration').active = !started
    this.speedUpButton.active = started && !finished
    this.claimButton.active = finished
    this.progress.active = started
    // A start time of 0 would make the remaining time meaningless, so a waiting task stops here.
    if (!started) return
    const left = secondsLeft(task, PaiqianModel.now)
    this.bar.src = `ui/public#${finished ? 'btn_common_jdtda2' : 'btn_common_jdtda3'}`
    // With 150 of 600 seconds left the bar is three quarters full: 283 * 0.75 = 212.25. The 1
    // guards against dividing by a missing or zero duration.
    this.bar.node.width = BAR_WIDTH * Math.max(0, 1 - left / (missionOf(task)?.time || 1))
    this.need('progress/time', Label).text = finished ? DBMgr.getLang(1110 /* 已完成 */) : DateUtil.secondsFormat(left)
  }

  readonly formatTime = formatTime
}
