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
    const bands = Object.values(DBMgr.data.ArenaRankingDB)
    this.need('scrollView', UIScrollView).setDataList(bands)
    this.request(10901, {}, ({ currRank }) => {
      this.need('my/rank', Label).text = currRank
      GameTool.updateItems(this.need('my/rewards'), bandOf(bands, currRank)?.dayReward)
    })
  }
}
