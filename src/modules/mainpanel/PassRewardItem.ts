/*
 * Draws one chapter box as a list row and reports a tap on its button. It sends no request itself:
 * the PassRewardItem event carries the box to the window, which claims it and redraws the list.
 */
import { Button, Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Checkpoint, pointNumber } from '#modules/hangup/checkpoints.ts'
import { GameTool } from '#utils/GameTool.ts'
import { isBoxClaimable, isBoxClaimed } from './chapterBoxes.ts'

declare module '#types' {
  interface Events {
    /** The player claims the box of this checkpoint. */
    PassRewardItem: [box: Checkpoint]
  }
}

/** One box in the list of the chapter rewards. */
export class PassRewardItem extends Component {
  private readonly button = this.need('btn', Button)
  /**
   * Set by showItem; a tap before that does nothing.
   */
  private box: Checkpoint | undefined

  override onLoad(): void {
    onRequestTap(this.button.node, () => this.btnHandler())
  }

  showItem(box: Checkpoint): void {
    this.box = box
    this.need('lb', Label).text = DBMgr.getLang(1312 /* 通关宝箱 */) + pointNumber(box)
    GameTool.updateItems(this.need('content'), box.boxReward)
    // This state is also what btnHandler goes by, so a box out of reach or already claimed emits
    // no event.
    this.button.interactable = isBoxClaimable(box.id)
    this.need('btn/label', Label).text = isBoxClaimed(box.id)
      ? DBMgr.getLang(1104 /* 已领取 */)
      : DBMgr.getLang(1103 /* 领取 */)
  }

  btnHandler(): void {
    if (this.box && this.button.interactable) MsgMgr.emit('PassRewardItem', this.box)
  }
}
