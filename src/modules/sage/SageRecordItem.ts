/*
 * Fills one list cell from a challenge record: avatar, name, age, strength and layers climbed.
 * Subclasses can extend showItem and point the name to another node.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { SageRecord } from './messages.ts'

/** A challenge of the player's own seat. */
export class SageRecordItem extends Component implements ListCell<SageRecord> {
  /**
   * showItem looks this up at each call, after construction, so a subclass's value is the one that
   * counts.
   */
  protected readonly nameNode: string = 'userName'

  showItem(record: SageRecord): void {
    const { uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt, userName, contendTime, stageNum } = record
    this.need('PlayerAvatar', PlayerAvatar).updateView(
      uId,
      userPic,
      userLv,
      userHeadsFrame,
      null,
      true,
      userHeadsFrameExt,
    )
    // Both times are in milliseconds; 90,500 ms apart gives an age of 90 whole seconds.
    const age = Math.floor((UserModel.instance.servertime - contendTime) / SECOND_MS)
    this.need(this.nameNode, Label).text = userName
    this.need('lb_1', Label).text = GameTool.timestampToFormar(age)
    this.need('lb_2', Label).text = record.fightInfo.fightValue
    this.need('lb_3', Label).text = DBMgr.getLang(2264 /* 已攀登…阶 */, stageNum)
  }
}
