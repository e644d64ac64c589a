import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { DaoyunModel } from './DaoyunModel.ts'

/** The beasts in the order of their terms, and when each comes. */
export class DaoyunBossInfo extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.showTerms()
  }

  /** The next beast may have come. */
  override flushData(): void {
    DaoyunModel.sendDaoyunInfo().then(this.whileOpen(this.showTerms))
  }

  private showTerms(): void {
    DaoyunModel.getActivity()
    DaoyunModel.activityEndTime = ActivityModel.activityEndTime(DaoyunModel.activityId) ?? 0
    this.need('scrollView', UIScrollView).setDataList(DaoyunModel.getRankList())
  }
}
