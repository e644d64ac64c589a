/*
 * Shows the tiers of the running top-up activity and claims their rewards. Opening the page
 * requests the record, and `draw` shares it with the cells, sorts the tiers and fills the list and
 * the preview of the next reward. Taps in the cells come back as an event, and a claim's reply
 * brings a new record that is drawn the same way.
 */
import { sortByStage } from '#common/claims.ts'
import { Label } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { HallPage } from '#modules/activity/HallPage.ts'
import { GameTool } from '#utils/GameTool.ts'
import { RECHARGE_REWARD_TEMPLATE, type RechargeTier, type RechargeTime, stageOfTier } from './tiers.ts'

/** Rewards for what is topped up while the activity runs. */
export class ActivityRechargeReward extends HallPage {
  /** For the cells, while the page is open. */
  static rechargeTime: RechargeTime | undefined
  private readonly list = this.need('scrollView', UIScrollView<RechargeTier>)

  protected get curActivityId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(RECHARGE_REWARD_TEMPLATE)
  }

  /**
   * The tiers hang on the activity's type, not its id. Without a running activity the list is
   * empty.
   */
  private get tiers(): readonly RechargeTier[] {
    const activity = DBMgr.data.activityDB[this.curActivityId ?? 0]
    return DBMgr.accumulatedRechargeTimeMap[activity?.activityType ?? 0] ?? []
  }

  override init(): void {
    super.init()
    this.hear('ACTIVITYRECHARGEREWARDBTNEVENT', (button, rechargeID) => {
      if (button === 'away') this.goToTopUp()
      else if (rechargeID) this.claim(rechargeID)
    })
  }

  override start(): void {
    if (!this.curActivityId) return
    this.request(14655, {}, ({ rechargeTime }) => this.draw(rechargeTime))
  }

  private draw(record: RechargeTime): void {
    // Set before the list is filled, because the cells read it while they show their tier.
    ActivityRechargeReward.rechargeTime = record
    // `toSorted` makes a copy, so the shared table keeps its order.
    const sorted = sortByStage(
      this.tiers.toSorted((a, b) => a.rechargeID - b.rechargeID),
      tier => stageOfTier(tier, record),
    )
    this.list.setDataList(sorted)
    this.list.beginAt(0)

    // The preview shows the first visible tier that costs more than was topped up: at 50, with
    // tiers of 30 and 60, it is 60. When all are reached it falls back to the table's last tier.
    const next = sorted.find(({ money, display }) => money > record.chargeNum && display === 1) ?? this.tiers.at(-1)
    if (!next) return
    this.need('display/lab_2', Label).text = DBMgr.getLang(2307 /* 累计充值{0}元可得 */, next.money)
    GameTool.updateItems(this.need('display/reward'), next.reward)
  }

  private claim(configId: number): void {
    this.request(14656, { configId }, ({ rewardMap, shareResult, rechargeTime }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      this.draw(rechargeTime)
    })
  }

  private goToTopUp(): void {
    TipMgr.jumpCanPayPage(DBMgr.setting('RECHARGE_JUMP').split('|'), this.whileOpen(this.makeWay))
  }

  override onDestroy(): void {
    // A static field outlives the page, so the record is dropped by hand.
    ActivityRechargeReward.rechargeTime = undefined
  }
}
