/*
 * Shows the current round of summon targets with its big reward and total progress. Opening the
 * page, a summon and a claim all lead to refresh, which requests the state anew and draws
 * everything from the reply, so no progress is kept here.
 */
import { Label } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { CALL_ACTIVITY, CallActivityModel, type CallTask } from './CallActivityModel.ts'
import { HallPage } from './HallPage.ts'

declare module '#types' {
  interface Events {
    /** A row of the list was claimed. */
    CALLACTIVITYGETHANDLE: [index: number]
  }
}

/** Rewards for summons, in rounds of targets. */
export class CallActivity extends HallPage {
  protected readonly curActivityId = CALL_ACTIVITY
  private readonly list = this.need('scrollView', UIScrollView<CallTask>)

  override init(): void {
    super.init()
    this.tap('btnRule', () => TipMgr.commonRuleTip(DBMgr.getLang(1990 /* 1. 活动期间在求仙… */), this.need('btnRule')))
    this.hear('SUMMOMHEROCHOISE', () => this.refresh())
    this.hear('CALLACTIVITYGETHANDLE', index => {
      this.refresh(index)
    })
  }

  override start(): void {
    if (ActivityModel.activityIsValid(CALL_ACTIVITY)) this.refresh()
  }

  /** After a claim the list shows the place of the row that was claimed. */
  private refresh(claimed?: number): void {
    this.request(14089, {}, ({ taskCallHeroMap, wheelId }) => {
      // The last entry of the round supplies the big reward; an unknown term or round gives an
      // empty array.
      const wheel = DBMgr.callActivityWheelMap(CallActivityModel.termNum)?.[wheelId] ?? []
      updateItems(this.need('bigReward'), wheel.at(-1)?.RewardShow)
      this.need('countLbl', Label).text = `${wheelId}/${CallActivityModel.maxWheelNum}`
      const tasks = CallActivityModel.getListDataArr(taskCallHeroMap)
      this.list.setDataList(tasks)
      // Comes after the new data is set; index 0 is a valid row, hence the test against undefined.
      if (claimed !== undefined) this.list.moveTo(claimed)
      // Sorts a copy, so the list keeps its own order.
      const last = tasks.toSorted((a, b) => a.id - b.id).at(-1)
      // Progress is capped at the target: 130 of 100 reads 100/100.
      const text = last && `${Math.min(last.progress, last.parameter)}/${last.parameter}`
      this.need('proLbl', Label).text = text ?? ''
    })
  }
}
