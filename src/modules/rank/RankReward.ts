/*
 * Lists the milestones of the board that `Rank.rankTypeIndex` points to. Opening the window sends
 * request 12805, and the reply becomes the records that the cells draw. A cell that claims changes
 * `state` on its shared record and emits RANKREWARDHANDLE, on which the window sorts and draws
 * again without another request.
 */
import { GameEnum } from '#enums/GameEnum.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Rank } from './Rank.ts'
import type { Milestone } from './RankRewardItem.ts'

const { cannot, can, has } = GameEnum.rewardEnum
/**
 * Sorting goes by position here: claimable first, unreached next, claimed last.
 */
const ORDER: readonly number[] = [can, cannot, has]

/** The milestones of one board: whoever reaches one first earns everybody the reward. */
export class RankReward extends UIBase {
  private milestones: Milestone[] = []

  override init(): void {
    this.popup = Entrance.POP
    this.tap('dk_common_menhei80', this.hide)
    this.hear('RANKREWARDHANDLE', this.updateView)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    // The index counts from 0 and the row ids from 1, so index 0 reads row 1.
    const rankType = DBMgr.row('RankingDB', Rank.rankTypeIndex + 1)?.id ?? 0
    this.request(12805, { rankType }, ({ ranks, rankingFiveInfos }) => {
      // a claim that is on its way writes into the record
      const known = new Map(this.milestones.map(milestone => [milestone.rankingId, milestone]))
      this.milestones = (ranks ?? []).map(rank => {
        const topFiveList = rankingFiveInfos?.[rank.rankingId] ?? []
        // Assigning into the old object keeps its identity over a reload, while the fields of the
        // new reply win.
        return Object.assign(known.get(rank.rankingId) ?? {}, rank, { topFiveList })
      })
      this.updateView()
    })
  }

  private updateView(): void {
    this.milestones.sort((one, other) => ORDER.indexOf(one.state) - ORDER.indexOf(other.state))
    if (this.milestones.length) this.need('scrollView', UIScrollView).setDataList(this.milestones)
  }
}
