/*
 * Lists the blocked players and lets the player unblock them. `draw` takes the server's reply, and
 * `showPlayers` keeps the list and redraws the rows, the count and the note for an empty list. A
 * removal here and one reported by FRIENDHBLACKREMOVE both end in `drop`, which shortens the kept
 * list without asking the server for it again.
 */
import { Label, type Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Answer } from '#types'
import { BoundRows } from '#utils/BoundRows.ts'
import { int } from '#utils/num.ts'
import { FriendBase } from './FriendBase.ts'
import type { PlayerBaseInfo } from './messages.ts'
import { showPlayer } from './PlayerRow.ts'
import { listOf } from './rules.ts'

/** The page of the players from whom the player wants to hear nothing. */
export class FriendBlackList extends FriendBase {
  /**
   * `player` is a function, called at the tap, so the id is looked up then and not when the button
   * is bound.
   */
  private readonly rows = new BoundRows<PlayerBaseInfo>(this.node.need('scrollView/view/content'), (row, player) =>
    onRequestTap(row.need('an_friend_qinchu'), () => this.remove(player().uId)),
  )
  private players: PlayerBaseInfo[] | undefined

  constructor(frame: Node) {
    super(frame, 'heimingdan')
    this.hear('FRIENDHBLACKREMOVE', this.drop)
  }

  draw({ blackListBaseInfoMap }: Answer<12411>): void {
    this.showPlayers(listOf(blackListBaseInfoMap))
  }

  private showPlayers(players: PlayerBaseInfo[]): void {
    const cap = int(DBMgr.setting('BLACKLIST_CAP'))
    this.players = players
    this.rows.fill(players, showPlayer)
    // The label belongs to the window's frame, not to this page. The cap is just displayed here
    // and doesn't limit the list.
    this.frame.need('lab2', Label).text = `${DBMgr.getLang(1462 /* 黑名单 */)}：${players.length}/${cap}`
    this.node.need('wu').active = !players.length
  }

  private remove(uId: number): void {
    const drop = () => this.drop({ uId })
    Http.send(12413, { uId }, this.whileOpen(drop))
  }

  private drop({ uId }: { uId: number }): void {
    // Before the first `draw` there is nothing to shorten. An id that isn't in the list leaves the
    // players as they were.
    if (this.players) this.showPlayers(this.players.filter(player => player.uId !== uId))
  }
}
