import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { PlayerRow } from './PlayerRow.ts'

/** A player who wants to be a friend. */
export class FriendApplyItem extends PlayerRow {
  override onLoad(): void {
    this.tap('an_friend_tongyi', ({ uId }) => MsgMgr.emit('friendAgree', [uId]))
    this.tap('an_friend_jujue', ({ uId }) => MsgMgr.emit('friendrefuse', uId))
  }
}
