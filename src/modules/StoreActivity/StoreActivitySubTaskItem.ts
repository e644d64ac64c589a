/*
 * Draws the current task of one chain, with its progress, its rewards and a button for its stage.
 * The listeners are bound once, while showItem may hand the cell another task at any time, so the
 * way to go is kept in a field.
 */
import { showStage } from '#common/claims.ts'
import { Button, Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Standing } from '#modules/Daily/standing.ts'
import { GameTool } from '#utils/GameTool.ts'

export const TASK_BAR_LENGTH = 469

/** The current task of a chain. */
export class StoreActivitySubTaskItem extends Component implements ListCell<Standing> {
  private wayId = 0

  override onLoad(): void {
    // No id is sent along, because the window answers with a claim for all finished tasks.
    onRequestTap(this.need('get'), () => MsgMgr.emit('STOREACTIVITYSUBTASKGET'))
    this.need('go').on('touchend', () => this.wayId && UserModel.instance.itemWay(this.wayId))
  }

  showItem({ task, progress, need, stage }: Standing): void {
    this.wayId = task.getWayID
    this.need('lb_1', Label).text = task.name
    this.need('lb_2', Label).text = `${progress}/${need}`
    // Capped at the full length: 3 of 5 gives 281.4, and 7 of 5 stays at 469.
    this.need('bar').width = Math.min(1, progress / need) * TASK_BAR_LENGTH
    GameTool.updateItems(this.need('content'), task.rewardItemsId)
    showStage(this.node, ['go', 'get', 'geted'], stage)
    // A task without a way keeps its button but cannot be pressed; the listener checks wayId as
    // well.
    this.need('go', Button).interactable = task.getWayID > 0
  }
}
