/*
 * Shows one daily task in a list: its name, progress, rewards and whichever button fits its stage.
 * Showing a task also stores it, and the button that leads elsewhere acts on that stored task.
 * Claiming isn't tied to the row: a single request covers all finished tasks, its answer is merged
 * into the shared user model, and an event and a red-dot update follow.
 */
import { Stage, showStage } from '#common/claims.ts'
import { Button, Component, Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { stageOfTask } from './CompetitionReward.ts'

const BAR_WIDTH = 564
export const TASK_BUTTONS = ['go', 'claim', 'claimed'] as const

/** One of the competition's daily tasks. */
export class CompetitionTaskItem extends Component implements ListCell<Row<'TaskDB'>> {
  private task: Row<'TaskDB'> | undefined

  override onLoad(): void {
    onRequestTap(this.need('claim'), claimTasks)
    this.need('go').on('touchend', () => this.go())
  }

  showItem(task: Row<'TaskDB'>): void {
    this.task = task
    const record = UserModel.instance.taskMultiDailyMap?.[task.id]
    const [progress, need] = [DBMgr.getTaskPro(task, record?.progress), DBMgr.getTaskProNeed(task)]
    this.need('name', Label).text = task.name
    this.need('progress', Label).text = `${progress}/${need}`
    // The fill stops at full width: 3 of 4 gives 0.75 * 564 = 423, while 6 of 4 still gives 564.
    this.need('bar').width = Math.min(1, progress / need) * BAR_WIDTH
    GameTool.updateItems(this.need('rewards'), task.rewardItemsId)
    const stage = stageOfTask(task)
    showStage(this.node, TASK_BUTTONS, stage)
    if (stage === Stage.UNDER_WAY) this.need('go', Button).interactable = task.getWayID > 0
  }

  private go(): void {
    // Before a task is shown the id falls back to 0, and the tap does nothing.
    const { getWayID = 0 } = this.task ?? {}
    if (!getWayID) return
    UIMgr.hide(UIEnums.COMPETITIONREARD)
    // With the competition window already showing, closing the reward window is enough.
    if (!UIMgr.isShow(UIEnums.COMPETITION)) UserModel.instance.itemWay(getWayID)
  }
}

/** One request claims all tasks that are done. */
function claimTasks(): void {
  if (!UserModel.instance.taskMultiDailyMap) return
  Http.send(13686, {}, ({ reward, taskMultiDailyList }) => {
    // Read again when the answer comes, because the map may have been replaced since the request.
    const { taskMultiDailyMap } = UserModel.instance
    TipMgr.showItems(reward)
    for (const record of taskMultiDailyList) if (taskMultiDailyMap) taskMultiDailyMap[record.taskId] = record
    // Sent after the merge, so that listeners find the new records in the model.
    MsgMgr.emit('COMPETITIONTASK')
    RedMgr.updateRed(RedMgr.MULTIREWARD)
  })
}
