import { productOfActivity, showMoneyPrice } from '#common/prices.ts'
import { showRewardStrip } from '#common/rewardStrip.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { FundModel } from './fundModel.ts'
import { stageName } from './stageName.ts'

const paidRewards = (rows: readonly FundRow[]) => Tool.mergeSameItems(rows.flatMap(row => row.paidReward))

/** Sells a stage of a growth fund, and says what that brings at once and in all. */
export abstract class FundPopup extends UIBase {
  protected abstract readonly fund: FundModel
  private stage = 1

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnBuy', this.on_btnBuy_tap)
    this.openOn(this.fund.events.offer, this.showHandler)
    this.hear('COMMONITEMCHANGE', this.showPrice)
  }

  showHandler(stage: number): void {
    this.stage = stage
    this.need('stage', Label).text = stageName(stage)
    this.updateTopRewardView()
    this.updateBottomRewardView()
    this.showPrice()
  }

  private showPrice(): void {
    showMoneyPrice(this.need('btnBuy'), productOfActivity(this.fund.activityId))
  }

  updateTopRewardView(): void {
    const rewards = this.topAwardList()
    showRewardStrip(this.need('top'), rewards)
    this.need('none').active = rewards.length === 0
  }

  updateBottomRewardView(): void {
    showRewardStrip(this.need('bottom'), this.bottomAwardList())
  }

  /** What can be claimed as soon as the stage is bought. */
  topAwardList(): [item: number | string, count: number][] {
    const { shownRows } = this.fund
    const ahead = shownRows.findIndex(row => !this.fund.isReached(row))
    return paidRewards(ahead < 0 ? shownRows : shownRows.slice(0, ahead))
  }

  bottomAwardList(): [item: number | string, count: number][] {
    return paidRewards(this.fund.shownRows)
  }

  on_btnBuy_tap(): void {
    const { fund, stage } = this
    const paid = () => {
      // the page below must not offer the stage again, even where this popup was closed meanwhile
      MsgMgr.emit(fund.events.changed)
      if (!this.valid) return
      // the page may turn to another stage, which is still for sale
      TipMgr.showTip(`${stageName(stage)}${DBMgr.getLang(1492 /* 购买成功 */)}`)
      this.hide()
    }
    Http.send(fund.messages.order, { activityId: fund.activityId, stageId: stage }, ({ rechargeId, orderId }) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, paid),
    )
  }
}
