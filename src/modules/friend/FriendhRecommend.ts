import { playClick } from '#common/AudioBtn.ts'
import { EditBox, type Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Answer } from '#types'
import { FriendBase } from './FriendBase.ts'
import type { SearchResult } from './FriendSearchItem.ts'
import type { FriendsReply, PlayerBaseInfo } from './messages.ts'
import { checkRoomForFriend, listOf } from './rules.ts'

const OF_RECOMMENDATIONS = ['recommendScv', 'pulic_btn_yellow', 'pulic_btn_green']
const OF_SEARCH = ['scrollView', 'btn_gonghui_shanchu']

/** The page on which new friends are found: among recommended players, or by a search. */
export class FriendhRecommend extends FriendBase {
  private readonly recommendedList = this.node.need('recommendScv', UIScrollView<PlayerBaseInfo>)
  private readonly resultList = this.node.need('scrollView', UIScrollView<SearchResult>)
  private readonly box = this.node.need('EditBox', EditBox)
  private friendIds: number[] = []
  private recommended: PlayerBaseInfo[] = []
  private results: SearchResult[] = []

  constructor(frame: Node) {
    super(frame, 'tuijian')
    onRequestTap(this.node.need('pulic_btn_yellow'), () => this.applyToAll())
    onRequestTap(this.node.need('pulic_btn_green'), () => this.askForOthers())
    onRequestTap(this.node.need('btn_gonghui_shousuo'), () => this.search())
    this.box.node.on('editreturn', this.search, this)
    this.node.need('btn_gonghui_shanchu').on('touchend', this.showRecommended, this)
    this.hear('FRIENDAPPLY', this.applyToOne)
  }

  draw(friends: FriendsReply, recommendations: Answer<12414>): void {
    this.friendIds = listOf(friends.friendBaseInfoMap).map(({ uId }) => uId)
    this.takeRecommended(recommendations)
  }

  private takeRecommended({ recommendBaseInfoMap }: Answer<12414>): void {
    this.recommended = listOf(recommendBaseInfoMap)
    this.showRecommended()
  }

  private showMode(isSearch: boolean): void {
    for (const name of OF_RECOMMENDATIONS) this.node.need(name).active = !isSearch
    for (const name of OF_SEARCH) this.node.need(name).active = isSearch
    this.node.need('wu').active = isSearch && !this.results.length
  }

  private showRecommended(): void {
    this.showMode(false)
    this.box.text = ''
    this.recommendedList.setDataList(this.recommended)
    this.recommendedList.moveTo(0)
  }

  private askForOthers(): void {
    playClick()
    Http.send(12406, {}, this.whileOpen(this.takeRecommended))
  }

  private applyToAll(): void {
    playClick()
    const uIds = this.recommended.filter(({ isApply }) => !isApply).map(({ uId }) => uId)
    if (uIds.length) this.apply(uIds, this.markRecommended)
  }

  private applyToOne(uId: number): void {
    playClick()
    if (this.recommended.length) this.apply([uId], this.markRecommended)
  }

  private apply(fIdList: number[], answered: (this: this, reply: Answer<12408>) => void): void {
    if (checkRoomForFriend()) Http.send(12408, { fIdList }, this.whileOpen(answered))
  }

  private markRecommended({ applySucceedList, isFull }: Answer<12408>): void {
    for (const player of this.recommended) if (applySucceedList?.includes(player.uId)) player.isApply = true
    if (isFull) TipMgr.langTip(1670 /* 对方的好友数量已达上… */)
    else if (applySucceedList?.length) this.showRecommended()
  }

  private search(): void {
    const searchUser = this.box.text
    if (searchUser) Http.send(12415, { searchUser }, this.whileOpen(this.showResults))
  }

  private showResults({ searchBaseInfoMap }: Answer<12415>): void {
    this.results = listOf(searchBaseInfoMap).map(player => ({
      ...player,
      isFriend: this.friendIds.includes(player.uId),
      apply: uId => this.apply([uId], reply => this.markResult(uId, reply)),
    }))
    this.showMode(true)
    this.resultList.setDataList(this.results)
    this.resultList.moveTo(0)
  }

  private markResult(uId: number, { isFull }: Answer<12408>): void {
    if (isFull) {
      TipMgr.langTip(1670 /* 对方的好友数量已达上… */)
      return
    }
    // he may be among the recommended players too, to whom the end of the search returns
    for (const player of [...this.results, ...this.recommended]) if (player.uId === uId) player.isApply = true
    this.resultList.flush()
  }
}
