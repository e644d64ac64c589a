/*
 * Draws one wheel task as a list cell: its text, capped progress, reward, and whichever of the
 * three stage nodes fits the record. `showItem` keeps the task's id, and the tap handler that
 * `onLoad` sets up once reads it at the moment of the tap, so a cell that is given another record
 * emits the new id.
 */
import { showStage } from '#common/claims.ts'
import { Component, Label, ProgressBar, RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import { GameTool } from '#utils/GameTool.ts'
import { wheelTaskStage } from './StoreActivityTask.ts'

/** A task of the wheel. */
export class StoreActivityTaskItem extends Component implements ListCell<TaskRecord> {
  private taskId = 0

  override onLoad(): void {
    onRequestTap(this.need('get'), () => MsgMgr.emit('STOREACTIVITYTASKUPDATE', this.taskId))
  }

  showItem(record: TaskRecord): void {
    const task = DBMgr.row('StoreGradesDB', record.taskId)
    if (!task) return
    // Progress past the goal is cut off: 7 of 5 shows as 5/5 with a full bar, and the equality
    // below is enough.
    const progress = Math.min(record.progress, task.parameter)
    const isReached = progress === task.parameter
    this.taskId = record.taskId
    this.need('lb_1', RichText).text = DBMgr.getLang(task.describe, task.parameter)
    this.need('lb_2', Label).text = `${progress}/${task.parameter}`
    this.need('progressBar', ProgressBar).progress = progress / task.parameter
    this.need('progressBar/bar', Sprite).src = `ui/public#btn_common_jdtx${isReached ? 2 : 3}`
    GameTool.updateItems(this.need('reward'), task.reward)
    showStage(this.node, ['unfinished', 'get', 'cmp'], wheelTaskStage(record))
  }
}
