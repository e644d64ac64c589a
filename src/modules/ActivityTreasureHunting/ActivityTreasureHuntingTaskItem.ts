/*
 * Draws one task of the hunt and claims its reward. The cell keeps the entry it was last given and
 * reads it at the tap. After a claim it changes that shared entry and leaves the redrawing to the
 * list, which hears UPDATEHUANGCHAN.
 */
import { Stage, showStage } from '#common/claims.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Standing } from '#modules/Daily/standing.ts'
import { GameTool } from '#utils/GameTool.ts'

/**
 * Width of the full bar.
 */
const BAR_LENGTH = 564

export class ActivityTreasureHuntingTaskItem extends Component implements ListCell<Standing> {
  private entry: Standing | undefined

  override onLoad(): void {
    onRequestTap(this.need('get'), () => this.entry && this.claim(this.entry))
    this.need('go').on(
      'touchend',
      () => this.entry?.task.getWayID && UserModel.instance.itemWay(this.entry.task.getWayID),
    )
  }

  showItem(entry: Standing): void {
    const { task, progress, need, stage } = entry
    this.entry = entry
    this.need('lb_1', Label).text = task.name
    this.need('lb_2', Label).text = `${progress}/${need}`
    // Progress of 3 out of 4 gives 564 × 0.75 = 423; 6 out of 4 is capped at 564.
    this.need('bar').width = BAR_LENGTH * Math.min(1, progress / need)
    GameTool.updateItems(this.need('content'), task.rewardItemsId)
    showStage(this.node, ['go', 'get', 'geted'], stage)
  }

  /**
   * Gets the entry as a parameter, because the cell may show another task by the time the answer
   * arrives.
   */
  private claim(entry: Standing): void {
    Http.send(10814, { id: entry.task.id }, ({ shareResult }) => {
      // Has to be set before the event goes out, since the list redraws from it at once.
      entry.stage = Stage.CLAIMED
      TipMgr.modifyRewardDataTip(entry.task.rewardItemsId, shareResult)
      MsgMgr.emit('UPDATEHUANGCHAN')
    })
  }
}
