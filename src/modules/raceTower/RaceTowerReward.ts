/*
 * Lists the boss rewards of the tower named by the opening event. A cell's claim arrives here as
 * an event, goes to the server through RaceTowerModel, and its answer redraws the list.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'
import { bossRewardsOf } from './rules.ts'

/** All boss rewards of one race's tower. */
export class RaceTowerReward extends UIBase {
  private pagodaId = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('RACETOWERREWARD', pagodaId => {
      this.pagodaId = pagodaId
    })
    this.hear('RACETOWERREWARDGET', pagodaId =>
      RaceTowerModel.claimBossRewards(pagodaId, this.whileOpen(this.updateView)),
    )
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
  }

  private updateView(): void {
    const isClaimed = ({ id }: { id: number }) => RaceTowerModel.awardIdList.includes(id)
    // Claimed counts as 1 and unclaimed as 0, so with reward 1 claimed the order becomes 2, 3, 1.
    // Sorting makes a copy, which leaves the shared table as it was.
    const rewards = bossRewardsOf(this.pagodaId).toSorted((one, other) => +isClaimed(one) - +isClaimed(other))
    this.need('scrollView', UIScrollView).setDataList(rewards)
  }
}
