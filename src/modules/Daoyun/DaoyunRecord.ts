/*
 * Asks for the player's fights when the window starts and lists them with the newest on top;
 * without any, dk_common_juese is shown.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DaoyunModel } from './DaoyunModel.ts'

/** The player's last fights in the secret realm. */
export class DaoyunRecord extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    DaoyunModel.sendDaoyunRecord().then(
      this.whileOpen(({ recordList }) => {
        // The time is read from the first team of each fight; a larger recordTime comes first.
        const fights = Object.values(recordList ?? {}).sort(([one], [other]) => other.recordTime - one.recordTime)
        this.need('scrollView', UIScrollView).setDataList(fights)
        this.need('dk_common_juese').active = fights.length === 0
      }),
    )
  }
}
