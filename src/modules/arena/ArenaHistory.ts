/*
 * Asks for the fight reports and hands them to a scroll list, or shows `dk_common_juese` when
 * there are none.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'

/** The player's latest fights in the arena, the newest first. */
export class ArenaHistory extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.flushData()
  }

  override flushData(): void {
    this.request(10910, {}, ({ warRecordMap }) => {
      // Whole-number keys come out in ascending order, so reversing puts the highest first. A null
      // map gives an empty list.
      const reports = Object.values(warRecordMap ?? {}).reverse()
      this.need('dk_common_juese').active = !reports.length
      this.need('scrollView', UIScrollView).setDataList(reports)
    })
  }
}
