/*
 * Fills one row of the search results, with either the apply button or a badge that says why
 * applying is pointless. The page puts the callback for a tap into the result itself, so no event
 * is sent.
 */
import { Label } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerBaseInfo } from './messages.ts'
import { PlayerRow } from './PlayerRow.ts'

export interface SearchResult extends PlayerBaseInfo {
  isFriend: boolean
  apply(uId: number): void
}

/** A player whom the search has found. */
export class FriendSearchItem extends PlayerRow<SearchResult> {
  private readonly badge = this.need('dk_common_bqk')
  private readonly state = this.need('dk_common_bqk/lab', Label)
  private readonly add = this.need('an_friend_shenqin')

  override onLoad(): void {
    this.tap('an_friend_shenqin', result => result.apply(result.uId))
  }

  override showItem(result: SearchResult): void {
    super.showItem(result)
    // A friend or a pending application shows the badge, anything else the button. If both hold,
    // the text names the friendship.
    this.badge.active = result.isFriend || !!result.isApply
    this.add.active = !this.badge.active
    this.state.text = result.isFriend ? DBMgr.getLang(1917 /* 已是好友 */) : DBMgr.getLang(1916 /* 已申请 */)
  }
}
