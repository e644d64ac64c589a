/*
 * Lists the rows of `ArenaRankingDB` and shows the player's own rank with the reward of its band.
 * The list is filled at once from local data, while the rank waits for the server. Two requests
 * can bring it, and the answer that comes last is the one that stays.
 */
import { OWN_RANK } from '#common/ranking/places.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { bandOf } from '#utils/rankBands.ts'

/** What each evening pays by rank, and what the player's own rank would bring. */
export class ArenaRankReward extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.need('scrollView', UIScrollView).setDataList(Object.values(DBMgr.data.ArenaRankingDB))
    this.request(10901, {}, ({ currRank }) => this.showRank(currRank))
  }

  override flushData(): void {
    this.request(10904, OWN_RANK, ({ userRank }) => this.showRank(userRank))
  }

  private showRank(rank: number): void {
    this.need('my/rank', Label).text = rank
    // If no band is found for the rank, `updateItems` is given undefined.
    GameTool.updateItems(this.need('my/rewards'), bandOf(Object.values(DBMgr.data.ArenaRankingDB), rank)?.dayReward)
  }
}
