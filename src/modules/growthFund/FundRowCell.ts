import { marksOf, Stage } from '#common/claims.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { FundModel } from './fundModel.ts'

/** How the badge behind a threshold looks, reached or not. */
interface Badge {
  frame: string
  outline: string
}

/** A row of a growth fund: a threshold on the progress bar, its free reward and its paid one. */
export abstract class FundRowCell extends Component implements ListCell<FundRow> {
  protected abstract readonly fund: FundModel
  protected abstract readonly badges: Readonly<Record<'reached' | 'ahead', Badge>>
  protected row: FundRow | undefined
  private index = 0

  override onLoad(): void {
    onRequestTap(this.need('btnFree'), () => this.on_btnGet_tap())
  }

  showItem(row: FundRow, index: number): void {
    this.row = row
    this.index = index
    this.updateView()
  }

  updateView(): void {
    const { row, fund } = this
    if (!row) return
    const isReached = fund.isReached(row)
    const { frame, outline } = this.badges[isReached ? 'reached' : 'ahead']
    this.need('badge', Sprite).src = frame
    const threshold = this.need('badge/lb', Label)
    threshold.text = this.thresholdText(row)
    threshold.outline = outline

    const free = fund.freeStage(row)
    GameTool.updateItems(this.need('free'), row.freeReward, true, marksOf(free))
    this.need('btnFree').active = free === Stage.CLAIMABLE
    this.showPaid(row.paidReward, fund.paidStage(row))
    this.showBar(isReached)
  }

  protected abstract thresholdText(row: FundRow): string
  /** `stage` is missing while the fund's stage is not bought. */
  protected abstract showPaid(reward: readonly Pair[], stage: Stage | undefined): void

  /** Each row draws the halves of the bar that touch its badge. */
  private showBar(isReached: boolean): void {
    const next = this.fund.shownRows[this.index + 1]
    this.need('above').active = this.index > 0
    this.need('above/fill').active = isReached
    this.need('below').active = next !== undefined
    this.need('below/fill').active = next !== undefined && this.fund.isReached(next)
  }

  protected on_btnGet_tap(): void {
    const { row, fund } = this
    if (!row) return
    const params = { activityId: fund.activityId, stageId: row.stage }
    Http.send(fund.messages.claim, params, ({ rewardMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      MsgMgr.emit(fund.events.changed)
    })
  }
}
