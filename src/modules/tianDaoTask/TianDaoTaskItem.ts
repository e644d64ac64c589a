/*
 * Draws one row of the task list and handles its two buttons. Claiming sends a request, marks the
 * task as claimed in the model, and then either tells the open window or takes the finished title
 * itself. The other button closes the window and leads the player to where the task can be done.
 */
import { Component, Label, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { announceTitle, takeEarnedTitle } from './rise.ts'
import { TianDaoTaskModel, type TitleTask } from './TianDaoTaskModel.ts'

export const TITLE_BAR_WIDTH = 320

const { cannot, can, has } = GameEnum.rewardEnum

/** A task of a title. */
export class TianDaoTaskItem extends Component implements ListCell<TitleTask> {
  private task: TitleTask | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnGet'), () => this.on_btnGet_tap())
    this.need('btnGo').on('touchend', this.on_btnGo_tap, this)
  }

  showItem(task: TitleTask, _index?: number): void {
    this.task = task
    this.updataView()
  }

  updataView(): void {
    if (!this.task) return
    const { name, rewardItemsId, state, hasValue, needValue } = this.task
    // Progress past the goal is cut off. With 9 of 4 done the row shows 4/4 and a full bar of 320;
    // with 3 of 4 the bar is 240 wide.
    const shown = Math.min(hasValue, needValue)
    this.need('bar', Sprite).src = shown === needValue ? 'ui/public#btn_common_jdtx2' : 'ui/public2#btn_common_jdtx4'
    this.need('bar').width = (TITLE_BAR_WIDTH * shown) / needValue
    this.need('progress', Label).text = `${DBMgr.formatNum(shown)}/${DBMgr.formatNum(needValue)}`
    this.need('name', Label).text = name
    GameTool.updateItems(this.need('content'), rewardItemsId)
    // The three states exclude each other, so at most one of these nodes is visible.
    this.need('geted').active = state === has
    this.need('btnGet').active = state === can
    this.need('btnGo').active = state === cannot
  }

  on_btnGet_tap(): void {
    // Held in a local, because the row may show another task by the time the reply comes.
    const { task } = this
    if (!task) return
    Http.send(12206, { id: task.id }, () => {
      // Must precede the check below and the event, as both the earned title and the window's
      // count rest on the claimed state.
      TianDaoTaskModel.markClaimed(task.id)
      if (this.valid) TipMgr.rewardFloatingText(task.rewardItemsId, this.need('btnGet'))
      // An open window redraws its panel and plays the celebration; without it the title is taken
      // here and announced directly.
      if (UIMgr.isShow(UIEnums.TIANDAOTASK)) {
        MsgMgr.emit('TIANDAOTASKREWARD', TianDaoTaskModel.earnedTitle !== undefined)
      } else takeEarnedTitle(announceTitle)
    })
  }

  on_btnGo_tap(): void {
    const way = this.task?.getWayID ?? 0
    UIMgr.hide(UIEnums.TIANDAOTASK)
    UserModel.instance.itemWay(way)
  }
}
