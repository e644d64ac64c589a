/*
 * Requests the list of recent series on start and on each flush, and hands the records to a scroll
 * view.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'

/** The player's latest series, those in which he was challenged too. */
export class CompetitionHistory extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('public_btn_close', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(13681, {}, ({ challengeMultiRivalRecordList: records }) => {
      // Shown when the list is missing or empty; the scroll view then gets an empty array.
      this.need('dk_common_juese').active = !records?.length
      this.need('scrollView', UIScrollView).setDataList(records ?? [])
    })
  }
}
