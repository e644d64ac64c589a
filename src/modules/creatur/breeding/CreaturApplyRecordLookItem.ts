/*
 * Shows one applicant and sends the player's verdict on the application. Both buttons end in
 * `answer` and differ only in the state they pass. After the reply it shows the rewards, if there
 * are any, and emits an event on which the list window loads its rows anew.
 */
import { text } from '#art/style.ts'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { type BreedingApplicationRecord, Verdict } from './messages.ts'

export class CreaturApplyRecordLookItem extends Component implements ListCell<BreedingApplicationRecord> {
  /**
   * Set by each `showItem`, so a cell that is given another record answers for that one.
   */
  #applyId = 0

  override onLoad(): void {
    this.need('TouXian/userName').color = text.onPaper
    onRequestTap(this.need('btnAgree'), () => this.on_btnAgree_tap())
    onRequestTap(this.need('btnRefuse'), () => this.on_btnRefuse_tap())
  }

  showItem(row: BreedingApplicationRecord): void {
    const { id, uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt } = row
    this.#applyId = id
    this.need('PlayerAvatar', PlayerAvatar).updateView(uId, userPic, userLv, userHeadsFrame, 0, true, userHeadsFrameExt)
    this.need('TouXian', TouXian).updateView(row.tianDaoId, row.userName)
  }

  on_btnAgree_tap(): void {
    this.answer(Verdict.AGREE)
  }

  on_btnRefuse_tap(): void {
    this.answer(Verdict.REFUSE)
  }

  private answer(state: number): void {
    Http.send(13453, { applyId: this.#applyId, state }, ({ rewardItemMap, shareResult }) => {
      if (rewardItemMap) TipMgr.modifyRewardDataTip(rewardItemMap, shareResult)
      // Emitted from the reply, not at the tap, so the list is asked for only after the server has
      // answered.
      MsgMgr.emit('CREATURAPPLYITEMHANDLE')
    })
  }
}
