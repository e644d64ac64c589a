/*
 * Draws a fund's page from its model. `start` asks the server for the state of the stages, stores
 * it, picks a stage and draws the rows, the buy button and the strip. The fund's `changed` event,
 * emitted after a claim or a purchase, runs `start` again, while `chosen` only redraws from the
 * data at hand. Subclasses supply the model and the popup.
 */
import { productOfActivity, showMoneyPrice } from '#common/prices.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { PayUIBase } from '#modules/pay/PayUIBase.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import type { FundModel } from './fundModel.ts'
import type { FundStageRecord } from './rules.ts'

const CENTER_DELAY_SECONDS = 0.1

/** A growth fund as a page of the top-up window: one of its stages, and a strip to choose another. Its prefab is `<FundSheet>`. */
export abstract class FundPage extends PayUIBase {
  protected abstract readonly fund: FundModel
  /** The popup that sells a stage. */
  protected abstract readonly shop: WindowId
  private readonly rows = this.need('right/rows', UIScrollView<FundRow>)
  private readonly stages = this.need('right/stages', UIScrollView<FundStageRecord>)
  private readonly btnBuy = this.need('right/btnBuy')

  override init(): void {
    super.init()
    this.need('right').x += edgeShift()
    // Hidden until the first reply tells whether the stage is bought.
    this.btnBuy.active = false
    this.tap(this.btnBuy, this.on_btnBuy_tap)
    this.hear(this.fund.events.changed, this.start)
    this.hear(this.fund.events.chosen, this.onStageTabItemTap)
    this.hear('COMMONITEMCHANGE', this.showPrice)
  }

  override start(): void {
    const { fund } = this
    this.request(fund.messages.state, { activityId: fund.activityId }, ({ activityFundMap }) => {
      fund.rspdData = activityFundMap
      // The stage is picked afresh after each reply, so the page may turn to another one after a
      // claim or a purchase.
      fund.stageTabIdx = fund.getSelectIdx()
      this.updateView()
      this.updateStageScrollView()
    })
  }

  updateView(): void {
    const { fund } = this
    this.rows.setDataList(fund.shownRows)
    this.rows.moveTo(fund.getCanOperateIdx(fund.stageTabIdx))
    this.btnBuy.active = !fund.isBought(fund.stageTabIdx)
    this.showPrice()
  }

  private showPrice(): void {
    showMoneyPrice(this.btnBuy, productOfActivity(this.fund.activityId))
  }

  updateStageScrollView(): void {
    const { fund, stages } = this
    stages.node.active = !fund.isOnlyUnlock1()
    if (!stages.node.active) return
    stages.setDataList(Object.values(fund.rspdData ?? {}))
    // Stages count from 1 and the cells of the strip from 0, so stage 3 is centred as index 2.
    this.scheduleOnce(() => stages.moveTo(fund.stageTabIdx - 1), CENTER_DELAY_SECONDS)
  }

  onStageTabItemTap(stage: number): void {
    this.fund.stageTabIdx = stage
    this.stages.node.active = !this.fund.isOnlyUnlock1()
    this.stages.flush()
    this.updateView()
  }

  on_btnBuy_tap(): void {
    // The popup keeps the stage it gets with this event, so it goes on selling that one even if
    // the page turns to another.
    UIMgr.dispatch(this.shop, this.fund.events.offer, this.fund.stageTabIdx)
  }
}
