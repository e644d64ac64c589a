/*
 * Lists the players who have applied as friends and sends the player's answers. `draw` takes the
 * server's reply, and `showApplicants` keeps the list and redraws it. Taps in the rows come as the
 * events friendAgree and friendrefuse, while the yellow button accepts all applicants at once.
 * After an answer FRIENDAPPLYRED is sent, provided the window is still open.
 */
import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Answer } from '#types'
import { FriendBase } from './FriendBase.ts'
import type { PlayerBaseInfo } from './messages.ts'
import { checkRoomForFriend, friendCountText, friendLimit, listOf } from './rules.ts'

/** The page of the applications that wait for the player's answer. */
export class FriendApply extends FriendBase {
  /**
   * Field initializers run after `super` has returned, so `node` is already set here.
   */
  private readonly list = this.node.need('scrollView', UIScrollView<PlayerBaseInfo>)
  /**
   * Undefined until the first `draw`; until then accepting and refusing do nothing.
   */
  private applicants: PlayerBaseInfo[] | undefined

  constructor(frame: Node) {
    super(frame, 'shenqing')
    onRequestTap(this.node.need('pulic_btn_yellow'), () => this.accept(this.applicants?.map(({ uId }) => uId) ?? []))
    this.hear('friendAgree', this.accept)
    this.hear('friendrefuse', this.refuse)
  }

  draw({ friendApplyBaseInfoMap }: Answer<12407>): void {
    this.showApplicants(listOf(friendApplyBaseInfoMap))
  }

  private showApplicants(applicants: PlayerBaseInfo[]): void {
    this.applicants = applicants
    this.list.setDataList(applicants)
    this.node.need('wu').active = !applicants.length
  }

  private accept(fIdList: number[]): void {
    if (!this.applicants || !checkRoomForFriend()) return
    // Accepts first and then asks for both lists again, all in one sending. The replies are keyed
    // by the request's number less 10000, so 12409 is answered under 2409.
    Http.mergeSend([12409, 12407, 12401], [{ fIdList }, {}, {}], replies => {
      if (!this.node.valid) return
      const friends = listOf(replies[2401].friendBaseInfoMap).length
      const accepted = replies[2409].agreeSucceedList?.length ?? 0
      this.draw(replies[2407])
      this.frame.need('lab1', Label).text = friendCountText(friends)
      // Explains a shortfall just when the friend list is full. If 3 of 5 were accepted and the
      // limit isn't reached, there was another cause and no tip appears.
      if (accepted < fIdList.length && friends >= friendLimit()) TipMgr.langTip(1669 /* 好友数量已达上限 */)
      MsgMgr.emit('FRIENDAPPLYRED')
    })
  }

  private refuse(fId: number): void {
    if (!this.applicants) return
    const drop = () => {
      // Filters the list as it is when the reply comes, not as it was at the tap, so a redraw in
      // between isn't undone.
      this.showApplicants(this.applicants?.filter(({ uId }) => uId !== fId) ?? [])
      MsgMgr.emit('FRIENDAPPLYRED')
    }
    Http.send(12410, { fId }, this.whileOpen(drop))
  }
}
