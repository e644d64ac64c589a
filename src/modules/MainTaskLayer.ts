/*
 * Shows the name and progress of the task that the player is guided to, and hides the bar when
 * there is none. A tap leads to the place where the task is done or asks the server for its
 * reward, depending on what the last update found. Each claim ends in another update, which looks
 * the task up afresh and so can show the next one.
 */
import { Label, type Node, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/**
 * Names both the node and the animation that it plays.
 */
const GLOW = 'uiEft_zxrwklq'
const DONE_COLOR = '#05FF00'
const OPEN_COLOR = '#eb5a5a'

const guidedTask = () => DBMgr.data.TaskDB[UserModel.instance.tgId]

/** The bar of the task that the server leads the player to. */
export class MainTaskLayer {
  readonly #node: Node
  /**
   * Undefined until the first update, so that the first value counts as a change even if it is
   * false.
   */
  #hasTask: boolean | undefined
  #isDone = false

  constructor(node: Node) {
    this.#node = node
    onRequestTap(node, () => this.onClickHandler())
    MsgMgr.on('UPDATEMAINlAYER', this.updateView, this)
    this.updateView()
  }

  get active(): boolean {
    return this.#node.active
  }

  /** Only a change counts: progress made in a fight must not bring back the bar that the main screen has hidden. */
  set active(hasTask: boolean) {
    if (hasTask !== this.#hasTask) this.#node.active = hasTask
    this.#hasTask = hasTask
  }

  updateView(): void {
    const task = guidedTask()
    this.active = task !== undefined
    if (!task) return
    const done = DBMgr.getTaskPro(task, UserModel.instance.tgMap[task.id]?.progress)
    const needed = DBMgr.getTaskProNeed(task)
    const [progress, glow] = [this.#node.need('layout/pro', Label), this.#node.need(GLOW, Skeleton)]
    this.#isDone = glow.node.active = done >= needed
    if (this.#isDone) glow.setAnimation(0, GLOW, true)
    this.#node.need('layout/lab', Label).text = task.name
    progress.text = `（${done}/${needed}）`
    Tool.changeColor(progress, this.#isDone ? DONE_COLOR : OPEN_COLOR)
  }

  onClickHandler(): void {
    const task = guidedTask()
    if (!task) return
    // Only an unfinished task with a way leads elsewhere; in the other cases the tap goes to the
    // server.
    if (!this.#isDone && task.getWayID) {
      UserModel.instance.itemWay(task.getWayID)
      return
    }
    Http.send(11902, { id: task.id }, () => {
      // The bar may be gone by the time the answer comes. The rewards shown are those of the task
      // that was sent, even if the player's guided task has moved on.
      if (!this.#node.valid) return
      TipMgr.rewardFloatingText(task.rewardItemsId, this.#node)
      this.updateView()
    })
  }
}
