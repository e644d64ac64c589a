/*
 * Draws one stage in the strip of a fund's page, with its state read from the shared model. A tap
 * leaves the model alone and emits the fund's `chosen` event, on which the page stores the stage
 * and redraws the strip.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { FundModel } from './fundModel.ts'
import type { FundStageRecord } from './rules.ts'
import { stageName } from './stageName.ts'

/** Leads to a stage of a growth fund. */
export abstract class FundStageTab extends Component implements ListCell<FundStageRecord> {
  protected abstract readonly fund: FundModel
  /** Stages that are not open show, with a lock. */
  protected readonly showsLocked: boolean = false
  private stage = 0

  override onLoad(): void {
    this.node.on('touchend', this.on_item_tap, this)
  }

  showItem({ stageId }: FundStageRecord): void {
    this.stage = stageId
    this.updataView()
  }

  updataView(): void {
    const { fund, stage } = this
    const isOpen = fund.isUnlocStage(stage)
    const isChosen = stage === fund.stageTabIdx
    const caption = this.need('lb', Label)
    // While `showsLocked` is false, a closed stage hides its whole cell, lock included.
    this.node.active = isOpen || this.showsLocked
    this.need('lock').active = !isOpen
    this.need('selected').active = isChosen
    this.need('red').active = fund.canGetIdex(stage) > -1
    caption.text = stageName(stage)
    caption.outlined = isChosen
    caption.node.color = isChosen ? '#fff5e6' : '#524c39'
  }

  on_item_tap(): void {
    if (this.stage === this.fund.stageTabIdx) return
    // `updataView` switches the lock on just for closed stages, so a tap is judged by what was
    // last drawn.
    if (this.need('lock').active) TipMgr.langTip(1983 /* 尚未到达这一阶段 */)
    else MsgMgr.emit(this.fund.events.chosen, this.stage)
  }
}
