/*
 * Shows one summon target in a list cell and lets the player claim it or go where progress is
 * made. showItem stores the task with its index and draws it, and the tap handlers bound in onLoad
 * read that stored task. A claim goes to the server from here, but the cell doesn't change its own
 * state: it emits the index for a listener to act on.
 */
import { Component, Label, ProgressBar, RichText, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import type { CallTask } from './CallActivityModel.ts'

declare module '#types' {
  interface Messages {
    /** Claims a target; `itemNumMap` is what it has brought. */
    14090: { ask: { taskId: number }; answer: { itemNumMap: ById<number> } }
  }
}

const { can, cannot, has } = GameEnum.rewardEnum

/** A target of the summon event. */
export class CallActivityItem extends Component implements ListCell<CallTask> {
  private task: CallTask | undefined
  private index = 0

  override onLoad(): void {
    // The task is read at the tap, not when the handler is bound, so a refilled cell claims what
    // it shows now.
    onRequestTap(this.need('btnGet'), () => this.task && this.claim(this.task))
    this.need('btnGo').on('touchend', () => UserModel.instance.itemWay(this.task?.getWayID ?? 0))
  }

  showItem(task: CallTask, index: number): void {
    this.task = task
    this.index = index
    this.updataView(task)
  }

  private updataView({ describe, parameter, progress, state, Reward }: CallTask): void {
    this.need('descLbl', RichText).text = DBMgr.getLang(describe, parameter)
    updateItems(this.need('rewards'), Reward)
    this.need('progressBar', ProgressBar).progress = progress / parameter
    this.need('progressBar/bar', Sprite).src = `ui/public#btn_common_jdtda${state === cannot ? 2 : 3}`
    // The count is capped at the target: progress 12 with parameter 10 reads 10/10.
    this.need('progressLbl', Label).text = `${Math.min(progress, parameter)}/${parameter}`
    this.need('received').active = state === has
    this.need('btnGet').active = state === can
    this.need('btnGo').active = state === cannot
  }

  private claim({ id }: CallTask): void {
    Http.send(14090, { taskId: id }, ({ itemNumMap }) => {
      // The answer can arrive after the cell is gone; then neither the tip nor the event follows.
      if (!this.valid) return
      TipMgr.modifyRewardDataTip(itemNumMap)
      MsgMgr.emit('CALLACTIVITYGETHANDLE', this.index)
    })
  }
}
