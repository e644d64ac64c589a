/*
 * Shows one row of the Guixu fund and claims its reward through the handler inherited from the
 * shared row cell. The model works out the paid stage, which decides both the marks on the items
 * and whether a tap claims.
 */
import { marksOf, Stage } from '#common/claims.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { GameTool } from '#utils/GameTool.ts'
import { FundRowCell } from './FundRowCell.ts'
import { GuiXuFundActyModel } from './GuiXuFundActyModel.ts'

/** A storey of the Guixu tower. The cells of its paid reward say where that stands, and a tap on them claims it. */
export class GuiXuFundActyItem extends FundRowCell {
  protected readonly fund = GuiXuFundActyModel
  protected readonly badges = {
    reached: { frame: 'ui/guiXuFundActy#dk_guixujijing_dengji', outline: '#1a74a8' },
    ahead: { frame: 'ui/guiXuFundActy#dk_guixujijing_dengji2', outline: '#6c6c6c' },
  }

  override onLoad(): void {
    super.onLoad()
    onRequestTap(this.need('paid'), () => {
      if (this.row && this.fund.paidStage(this.row) === Stage.CLAIMABLE) this.on_btnGet_tap()
    })
  }

  /**
   * Counts from 1 by the parameter's place in guixuChapterIds: index 4 reads as 5, and a parameter
   * that is not in the list reads as 0.
   */
  protected thresholdText({ parameter }: FundRow): string {
    return `${DBMgr.guixuChapterIds.indexOf(parameter) + 1}${DBMgr.getLang(1249 /* 层 */)}`
  }

  protected showPaid(reward: readonly Pair[], stage: Stage | undefined): void {
    GameTool.updateItems(this.need('paid'), reward, true, {
      ...marksOf(stage),
      unlock: stage === undefined,
      showtip: stage !== Stage.CLAIMABLE,
    })
  }
}
