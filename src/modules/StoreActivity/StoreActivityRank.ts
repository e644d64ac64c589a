/*
 * Asks the server for ranks 1 to 100 of the current event and spreads the one answer over three
 * areas: the podium, the list and the player's own row. The answer is also kept, because the
 * reward window is opened with it and takes the player's rank from there. Nothing is drawn until
 * the answer has come.
 */
import { padRanks, rankText, showOwnRank, showPodium } from '#common/ranking/places.ts'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import type { StoreRanking } from './messages.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { StorePage } from './StorePage.ts'

/**
 * undefined stands for a place that nobody holds, so a row must be able to draw itself without an
 * entry.
 */
export type RankEntry = NonNullable<StoreRanking['rankList']>[number] | undefined

/** The hundred players with the most points. */
export class StoreActivityRank extends StorePage {
  private readonly _min = 1
  /**
   * Serves both as the last rank asked for and as the length to which the list is padded, so the
   * two stay equal.
   */
  private readonly _max = 100
  private readonly list = this.need('scrollView', UIScrollView<RankEntry>)
  private _data: StoreRanking | undefined

  override onLoad(): void {
    this.need('btnReward').on('touchend', () => this.onReward())
  }

  /** Each visit begins with the best. */
  override onEnable(): void {
    super.onEnable()
    this.list.moveToBigen()
  }

  load(): void {
    this.rpst()
  }

  private rpst(): void {
    const activityId = StoreActivityModel.instance.curActivityId ?? 0
    this.request(14314, { activityId, minRank: this._min, maxRank: this._max }, ranking => {
      this._data = ranking
      this.refreshView(ranking)
    })
  }

  private refreshView({ rankList, userRank, points }: StoreRanking): void {
    this.refreshTopTree(rankList)
    this.refreshRankList(rankList)
    this.rerefreshMyRank(userRank, points)
  }

  private refreshTopTree(rankList: StoreRanking['rankList']): void {
    // The first three are drawn here and again as the first rows of the list, since both get the
    // same rankList.
    showPodium(this.need('topThree'), padRanks(rankList, 3))
  }

  private refreshRankList(rankList: StoreRanking['rankList']): void {
    this.list.setDataList(padRanks(rankList, this._max))
  }

  private rerefreshMyRank(userRank: number, points: number): void {
    const body = showOwnRank(this.need('myRank'), rankText(userRank))
    body.need('points/lblValue', Label).text = Tool.formatNumFloor(points ?? 0, 1)
  }

  private onReward(): void {
    // Until a ranking has arrived there is nothing to hand over, and the tap does nothing.
    if (this._data) UIMgr.dispatch(UIEnums.STOREACTIVITYRANKREWARD, 'STOREACTIVITYRANKREWARD', this._data)
  }
}
