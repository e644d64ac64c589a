/*
 * Draws one community task and sends its button taps to the page as a message, together with the
 * task and its current state. Listeners are attached once on load and read the task field at the
 * tap, so showItem can give the cell another task without binding anew.
 */
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { Row } from '#model/db.ts'
import { GameTool } from '#utils/GameTool.ts'
import { LaXinActy } from './LaXinActy.ts'
import { CommunityStatus } from './messages.ts'

type Task = Row<'activityLaxinDB'>

/** `type` of the tasks that follow something. */
const FOLLOW = 1
const ADD_BUTTON = 'btnAdd'
/** The button of a task that follows something, by its status. */
const BUTTONS = {
  btnAttention: CommunityStatus.OPEN,
  btnGet: CommunityStatus.CLAIMABLE,
  btnGo: CommunityStatus.DONE,
} as const

/** A community task. */
export class LaXinActyItem extends Component implements ListCell<Task> {
  private task: Task | undefined

  override onLoad(): void {
    for (const btnName of [ADD_BUTTON, ...Object.keys(BUTTONS)]) {
      onRequestTap(this.need(btnName), () => {
        // Looked up at the tap, since the page replaces the array on each status change. A task
        // the server sent no state for does nothing.
        const rspd = this.task && LaXinActy.infoOf(this.task)
        if (this.task && rspd) MsgMgr.emit('CLICKLAXINACTYITEM', { btnName, activityLaxinTb: this.task, rspd })
      })
    }
  }

  showItem(task: Task): void {
    this.task = task
    const info = LaXinActy.infoOf(task)
    this.need('icon', Sprite).src = `ui/laXinActy#${task.icon}`
    this.need('name', Label).text = task.name
    this.need('describe', Label).text = task.describe
    GameTool.updateItems(this.need('rewards'), info?.rewardMap)
    const isFollow = task.type === FOLLOW
    this.need(ADD_BUTTON).active = !isFollow && info !== undefined
    // Without a state this turns the badge on, but the button that holds it is hidden by then.
    this.need(`${ADD_BUTTON}/red`).active = info?.status !== CommunityStatus.DONE
    // At most one of the three shows, and none if the task has no state.
    for (const [name, status] of Object.entries(BUTTONS)) this.need(name).active = isFollow && info?.status === status
  }
}
