/*
 * Draws the friends page from one combined reply and runs the exchange of gifts on it. The window
 * passes that reply to draw, which keeps it, and later taps and events start from the kept reply
 * and end in another draw. Gift requests are merged with 12401, so the new list of friends arrives
 * together with the answer about the gifts. That list carries no black list, which is why redraw
 * adds the one already held.
 */
import { Label, type Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { FriendBase } from './FriendBase.ts'
import type { FriendsReply, PlayerBaseInfo } from './messages.ts'
import { byPresence, friendCountText, listOf } from './rules.ts'

/** The page of the friends, and of the gifts that they give each other. */
export class FriendList extends FriendBase {
  private readonly list = this.node.need('scrollView', UIScrollView<PlayerBaseInfo>)
  private reply: FriendsReply | undefined
  /** The friends who are not on the black list. */
  private listed: PlayerBaseInfo[] = []

  constructor(frame: Node) {
    super(frame, 'haoyou')
    onRequestTap(this.node.need('pulic_btn_yellow'), () => this.collectAndGiveAll())
    this.hear('FRIENDRECEIVEORGIVE', this.collectOrGive)
    this.hear('FRIENDREMOVE', this.dropFriend)
    this.hear('FRIENDPUSHBLACK', this.hideFriend)
  }

  draw(reply: FriendsReply): void {
    const friends = listOf(reply.friendBaseInfoMap)
    const dailyCap = int(DBMgr.setting('THE_MAXIMUM_NUMBER_OF_WITHDRAWALS'))
    this.reply = reply
    // Friends on the black list lose their row but still count as friends. With friends 5, 7 and 9
    // and 7 on the black list, there are two rows, while the count shown and friendNum are 3.
    this.listed = friends.filter(({ uId }) => !reply.blackListBaseInfoMap?.[uId]).sort(byPresence)
    // checkRoomForFriend compares this number with the limit before an application is sent, so it
    // has to follow each draw.
    UserModel.instance.friendNum = friends.length
    this.list.setDataList(this.listed)
    this.node.need('wu').active = !friends.length
    this.frame.need('lab1', Label).text = friendCountText(friends.length)
    this.node.need('lab2', Label).text =
      `${DBMgr.getLang(1456 /* 今日已收桃花 */)}:${reply.recevieFlowerNum}/${dailyCap}`
    this.node.need('youqingdian/num', Label).text = UserModel.instance.getItemNumFormat(ItemEnums.FRIENDSHIP)
  }

  /** Draws a newer list of friends, with the black list that the page has. */
  private redraw(reply: FriendsReply): void {
    if (this.node.valid) this.draw({ ...reply, blackListBaseInfoMap: this.reply?.blackListBaseInfoMap })
  }

  private collectAndGiveAll(): void {
    if (!this.reply) return
    // There is work if a friend has had no gift yet (send is 0 or absent) or if his gift waits
    // (receive is 1). Friends on the black list are not looked at.
    if (!this.listed.some(({ send, receive }) => !send || receive === 1)) {
      TipMgr.langTip(1479 /* 没有可收取和赠送的桃… */)
      return
    }
    // The answers are keyed by the request number less 10000: that of 12404 comes as 2404, that of
    // 12401 as 2401.
    Http.mergeSend([12404, 12401], [{}, {}], ({ 2404: { itemNumMap, receiveItemMap, shareResult }, 2401: friends }) => {
      const gifts = Object.values(receiveItemMap ?? {})
      UserModel.instance.updateItem(itemNumMap)
      if (gifts.length) TipMgr.modifyRewardDataTip(sumByItem(gifts), shareResult)
      else TipMgr.langTip(1477 /* 赠送成功 */)
      this.redraw(friends)
      MsgMgr.emit('FRIENDAPPLYRED')
      RedMgr.updateRed(RedMgr.FRIEND)
    })
  }

  private collectOrGive({ uId: fId, receive, send }: PlayerBaseInfo): void {
    if (!this.reply) return
    // Collecting goes before giving. A friend with receive 1 and send 0 is only collected from by
    // this tap; giving takes another one, after the redraw.
    if (receive === 1) {
      Http.mergeSend([12403, 12401], [{ fId }, {}], ({ 2403: gift, 2401: friends }) => {
        UserModel.instance.updateItem(gift.itemNumMap)
        TipMgr.modifyRewardDataTip(gift.dropItemMap, gift.shareResult)
        this.redraw(friends)
      })
    } else if (!send) {
      Http.mergeSend([12402, 12401], [{ fId }, {}], ({ 2401: friends }) => {
        this.redraw(friends)
        TipMgr.langTip(1477 /* 赠送成功 */)
      })
    }
  }

  private dropFriend({ uId }: { uId: number }): void {
    if (!this.reply) return
    delete this.reply.friendBaseInfoMap?.[uId]
    delete this.reply.blackListBaseInfoMap?.[uId]
    this.draw(this.reply)
  }

  private hideFriend({ uId }: { uId: number }): void {
    const friend = this.reply?.friendBaseInfoMap?.[uId]
    if (!this.reply || !friend) return
    // The friend stays in friendBaseInfoMap, so the count does not change. Only the filter in draw
    // takes his row away.
    this.draw({ ...this.reply, blackListBaseInfoMap: { ...this.reply.blackListBaseInfoMap, [uId]: friend } })
  }
}

/**
 * Adds up the gifts of all friends by item, so that the toast names an item once: { 1: 2, 4: 1 }
 * and { 1: 3 } become { 1: 5, 4: 1 }.
 */
function sumByItem(gifts: readonly ById<number>[]): ById<number> {
  const sums: ById<number> = {}
  for (const [item, count] of gifts.flatMap(gift => Object.entries(gift))) sums[item] = (sums[item] ?? 0) + count
  return sums
}
