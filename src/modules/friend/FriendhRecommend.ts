/*
 * Lets the player find new friends in two lists that share one page: recommendations and search
 * results. showMode decides which list is visible, and a search that has been answered is
 * remembered in `searched` so that a later draw can repeat it. Applications from either list go
 * through apply, which first checks the room for friends, and then mark the players the answer
 * concerns. Callbacks run only while the window is open, through whileOpen.
 */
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
  /**
   * From the last draw; showResults uses these ids to tell friends among the players found.
   */
  private friendIds: number[] = []
  private recommended: PlayerBaseInfo[] = []
  /** The player has asked for others than the first ones, or has applied to somebody: the list stays for this visit. */
  private keepsList = false
  private results: SearchResult[] = []
  /** The name or id whose results are on show. */
  private searched = ''

  constructor(frame: Node) {
    super(frame, 'tuijian')
    onRequestTap(this.node.need('pulic_btn_yellow'), () => this.applyToAll())
    onRequestTap(this.node.need('pulic_btn_green'), () => this.askForOthers())
    onRequestTap(this.node.need('btn_gonghui_shousuo'), () => this.search())
    this.box.node.on('editreturn', this.search, this)
    this.node.need('btn_gonghui_shanchu').on('touchend', this.endSearch, this)
    this.hear('FRIENDAPPLY', this.applyToOne)
  }

  /** Each visit begins with the first recommendations. */
  override show(): void {
    super.show()
    // Reset before the reply arrives, so that draw accepts the first batch again.
    this.keepsList = false
    this.endSearch()
  }

  /** What the player has typed and found stays. */
  draw(friends: FriendsReply, { recommendBaseInfoMap }: Answer<12414>): void {
    // Remembered for the comparison below: if the player ends the search or finds something else
    // before the answer comes, it no longer matches and is dropped.
    const { searched } = this
    this.friendIds = listOf(friends.friendBaseInfoMap).map(({ uId }) => uId)
    if (!this.keepsList) this.showRecommended(listOf(recommendBaseInfoMap))
    if (!searched) return
    const refresh = (reply: Answer<12415>) => {
      if (searched === this.searched) this.showResults(reply)
    }
    // Repeats the search, because the friends or the pending applications may differ by now. The
    // list is not moved to its top as it is after a new search.
    Http.send(12415, { searchUser: searched }, this.whileOpen(refresh))
  }

  private showRecommended(players: PlayerBaseInfo[]): void {
    this.recommended = players
    this.recommendedList.setDataList(players)
  }

  private showMode(isSearch: boolean): void {
    for (const name of OF_RECOMMENDATIONS) this.node.need(name).active = !isSearch
    for (const name of OF_SEARCH) this.node.need(name).active = isSearch
    // Reads results, so these must be set before the search mode is shown.
    this.node.need('wu').active = isSearch && !this.results.length
  }

  private endSearch(): void {
    // An empty string means that no search is on show; draw then leaves the results alone.
    this.searched = ''
    this.box.text = ''
    this.showMode(false)
    this.recommendedList.moveTo(0)
  }

  private askForOthers(): void {
    const show = ({ recommendBaseInfoMap }: Answer<12406>) => {
      // Set on the answer, not on the tap: if none comes, the next draw may still replace the
      // list.
      this.keepsList = true
      this.showRecommended(listOf(recommendBaseInfoMap))
      this.recommendedList.moveTo(0)
    }
    playClick()
    this.box.text = ''
    Http.send(12406, {}, this.whileOpen(show))
  }

  private applyToAll(): void {
    playClick()
    // Players with a pending application are left out. If all have one, nothing is sent.
    const uIds = this.recommended.filter(({ isApply }) => !isApply).map(({ uId }) => uId)
    if (uIds.length) this.apply(uIds, this.markRecommended)
  }

  private applyToOne(uId: number): void {
    playClick()
    if (this.recommended.length) this.apply([uId], this.markRecommended)
  }

  private apply(fIdList: number[], answered: (this: this, reply: Answer<12408>) => void): void {
    // With the friends list full, checkRoomForFriend shows its toast and no request goes out.
    if (checkRoomForFriend()) Http.send(12408, { fIdList }, this.whileOpen(answered))
  }

  private markRecommended({ applySucceedList, isFull }: Answer<12408>): void {
    this.keepsList = true
    // Marks only those the server names as accepted. If 3 and 8 were applied to and the answer
    // lists 3, then 8 keeps its button.
    for (const player of this.recommended) if (applySucceedList?.includes(player.uId)) player.isApply = true
    if (isFull) TipMgr.langTip(1670 /* 对方的好友数量已达上… */)
    this.recommendedList.flush()
  }

  private search(): void {
    const searchUser = this.box.text
    const show = (reply: Answer<12415>) => {
      // Stored with the answer, and as it was when sent: the box may hold other text by then.
      this.searched = searchUser
      this.showResults(reply)
      this.resultList.moveTo(0)
    }
    if (searchUser) Http.send(12415, { searchUser }, this.whileOpen(show))
  }

  private showResults({ searchBaseInfoMap }: Answer<12415>): void {
    this.results = listOf(searchBaseInfoMap).map(player => ({
      ...player,
      isFriend: this.friendIds.includes(player.uId),
      // Each result carries its own id into the callback, so the answer marks that player and not
      // the recommended ones in general.
      apply: uId => this.apply([uId], reply => this.markResult(uId, reply)),
    }))
    this.showMode(true)
    this.resultList.setDataList(this.results)
  }

  private markResult(uId: number, { isFull }: Answer<12408>): void {
    // For a single player isFull means that the application failed, so he is not marked.
    // markRecommended shows the toast too but still marks the others.
    if (isFull) {
      TipMgr.langTip(1670 /* 对方的好友数量已达上… */)
      return
    }
    // he may be among the recommended players too, to whom the end of the search returns
    for (const player of [...this.results, ...this.recommended]) if (player.uId === uId) player.isApply = true
    this.resultList.flush()
  }
}
