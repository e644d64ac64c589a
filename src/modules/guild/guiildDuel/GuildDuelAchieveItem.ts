/*
 * Draws one task with its progress, rewards and stage, and claims its reward on a tap. Once the
 * server has answered, the claim marks the record in the model, and UPDATEPAYVIEW then makes the
 * task window sort and draw its list again.
 */
import { Stage, showStage } from '#common/claims.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { GameTool } from '#utils/GameTool.ts'
import { standingOfDuelTask } from './GuildDuelAchieve.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'

const BAR_LENGTH = 353

/** One task of the duel. */
export class GuildDuelAchieveItem extends Component implements ListCell<Row<'TaskDB'>> {
  private task: Row<'TaskDB'> | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnGet'), () => this.claim())
  }

  showItem(task: Row<'TaskDB'>): void {
    this.task = task
    const { progress, need, stage } = standingOfDuelTask(task)
    this.need('lab1', Label).text = task.name
    this.need('lab2', Label).text = `${progress}/${need}`
    // Progress may exceed the need: 7 of 5 is capped to the full 353, while 2 of 5 gives 141.2.
    this.need('progress').width = BAR_LENGTH * Math.min(1, progress / need)
    GameTool.updateItems(this.need('reward'), task.rewardItemsId)
    showStage(this.node, ['btnGray', 'btnGet', 'yilingqu'], stage)
  }

  private claim(): void {
    const { task } = this
    if (!task || standingOfDuelTask(task).stage !== Stage.CLAIMABLE) return
    GuildDuelModel.sendGuildDuelTaskReward(task.id).then(() => {
      const record = GuildDuelModel.taskGuildBattleMap[task.id]
      // Must come before the event below, whose listener reads the standing from this record.
      if (record) record.state = true
      RedMgr.updateRed(RedMgr.GUILDDUELTASK)
      MsgMgr.emit('UPDATEPAYVIEW')
    })
  }
}
