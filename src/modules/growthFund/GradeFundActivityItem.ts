/*
 * Adds to the common fund row what the level fund shows differently: the threshold as a level, and
 * a paid half with its own lock and claim button. The base class draws the rest and calls these
 * methods while it does. Both buttons send the same claim, which names the stage and not the half.
 */
import { marksOf, Stage } from '#common/claims.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { GameTool } from '#utils/GameTool.ts'
import { FundRowCell } from './FundRowCell.ts'
import { GradeFundActyModel } from './GradeFundActyModel.ts'

/** A level of the player, with buttons for both halves. */
export class GradeFundActivityItem extends FundRowCell {
  protected readonly fund = GradeFundActyModel
  protected readonly badges = {
    reached: { frame: 'ui/gradeFundActy#dk_dengjijijing_dengji1', outline: '#b3760b' },
    ahead: { frame: 'ui/gradeFundActy#dk_dengjijijing_dengji2', outline: '#6c6c6c' },
  }

  override onLoad(): void {
    super.onLoad()
    onRequestTap(this.need('btnPaid'), () => this.on_btnGet_tap())
  }

  protected thresholdText({ parameter }: FundRow): string {
    return `${parameter}${DBMgr.getLang(1000 /* 级 */)}`
  }

  protected showPaid(reward: readonly Pair[], stage: Stage | undefined): void {
    GameTool.updateItems(this.need('paid'), reward, true, marksOf(stage))
    // A stage that is bought but has nothing to claim in this row shows neither lock nor button.
    this.need('lock').active = stage === undefined
    this.need('btnPaid').active = stage === Stage.CLAIMABLE
  }
}
