/*
 * Draws one tier and reports taps on its buttons. It sends no request itself: the page hears the
 * event, claims or leads away, and fills the list again.
 */
import { Stage, showStage } from '#common/claims.ts'
import { Component, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { ActivityRechargeReward } from './ActivityRechargeReward.ts'
import { type RechargeTier, stageOfTier } from './tiers.ts'

const REACHED_COLOR = '#41a71d'
const UNREACHED_COLOR = '#ff595c'

/** A tier of the top-up's rewards. */
export class ActivityRechargeRewardItem extends Component implements ListCell<RechargeTier> {
  /**
   * Read at the moment of the tap, so the handler set up once in `onLoad` claims whichever tier
   * the cell shows by then.
   */
  private tier: RechargeTier | undefined

  override onLoad(): void {
    this.need('pulic_btn_zi').on('touchend', () => MsgMgr.emit('ACTIVITYRECHARGEREWARDBTNEVENT', 'away'))
    onRequestTap(this.need('pulic_btn_yellow'), () => {
      if (this.tier) MsgMgr.emit('ACTIVITYRECHARGEREWARDBTNEVENT', 'get', this.tier.rechargeID)
    })
  }

  showItem(tier: RechargeTier): void {
    this.tier = tier
    const { money, reward } = tier
    const record = ActivityRechargeReward.rechargeTime
    const stage = stageOfTier(tier, record)
    const isReached = stage !== Stage.UNDER_WAY
    // A reached tier shows its own price as the amount, so 100 topped up reads 60 of 60 on a tier
    // of 60. With 40 topped up it reads 40 of 60 in the other colour.
    const [color, amount] = isReached ? [REACHED_COLOR, money] : [UNREACHED_COLOR, record?.chargeNum ?? 0]
    this.need('rt1', RichText).text = DBMgr.getLang(2306 /* 累计充值{0}元… */, money, color, amount, money)
    showStage(this.node, ['pulic_btn_zi', 'pulic_btn_yellow', 'dk_common_bqk'], stage)
    GameTool.updateItems(this.need('reward'), reward)
  }
}
