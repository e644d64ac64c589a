/*
 * Draws one task with its bar, its rewards and the button that fits its stage. It doesn't change
 * the list itself: both buttons report through ACTIVITYWORLDBOSSTASKREFRESH, and the task window
 * closes or merges the changed records.
 */
import { showStage } from '#common/claims.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import { standingOf, type Task } from '#modules/Daily/standing.ts'
import { GameTool } from '#utils/GameTool.ts'

const BAR_LENGTH = 564

/** One of the day's tasks with its progress and rewards. */
export class ActivityWorldBossTaskItem extends Component implements ListCell<TaskRecord> {
  private task: Task | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnGet'), () => this.claim())
    this.need('btnGo').on('touchend', () => MsgMgr.emit('ACTIVITYWORLDBOSSTASKREFRESH', { type: 0 }))
  }

  showItem(record: TaskRecord): void {
    const task = DBMgr.row('TaskDB', record.taskId)
    // Kept for claim, and set before the check, so that a record without a row in TaskDB leaves
    // nothing to claim.
    this.task = task
    if (!task) return
    const { progress, need, stage } = standingOf(task, { [task.id]: record })
    this.need('name', Label).text = task.name
    this.need('count', Label).text = `${progress}/${need}`
    // Progress may exceed the goal, so the share stops at 1: 3 of 4 gives 423, and 5 of 4 gives
    // the full 564.
    this.need('bar').width = BAR_LENGTH * Math.min(1, progress / need)
    GameTool.updateItems(this.need('rewards'), task.rewardItemsId)
    showStage(this.node, ['btnGo', 'btnGet', 'got'], stage)
  }

  private claim(): void {
    // The task is held from the tap on, so the tip shows the rewards of the claimed task even if
    // the cell shows another one when the reply comes.
    const { task } = this
    if (!task) return
    Http.send(13658, { id: task.id }, reply => {
      TipMgr.showItems(task.rewardItemsId)
      MsgMgr.emit('ACTIVITYWORLDBOSSTASKREFRESH', { type: 1, data: reply })
    })
  }
}
