/*
 * Shows the rewards of all rank bands in a list and, below its own nodes, the reward the player's
 * rank earns. The ranking arrives as the argument of the opening event and is kept in _data; start
 * and flushData both redraw from it.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { StoreRanking } from './messages.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'

/** What the ranks bring, and the player's own. */
export class StoreActivityRankReward extends UIBase {
  private _data: StoreRanking | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('STOREACTIVITYRANKREWARD', ranking => {
      this._data = ranking
    })
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.refreshView()
  }

  override flushData(): void {
    this.refreshView()
  }

  private refreshView(): void {
    const model = StoreActivityModel.instance
    // Without a ranking the rank counts as 0.
    const { userRank = 0 } = this._data ?? {}
    const own = model.getMyRankReward(userRank)
    this.need('scrollView', UIScrollView).setDataList(model.rankRewardList)
    // Exactly one of the two nodes shows: the rank with its reward if the model finds one for this
    // rank, otherwise the notice.
    this.need('my/rank').active = own !== undefined
    this.need('my/not').active = !own
    this.need('my/rank/lab_rank', Label).text = userRank
    GameTool.updateItems(this.need('my/rank/content'), own?.reward)
  }
}
