/*
 * Loads and lists the damage records of one boss. The opening event only stores which boss is
 * meant; `start` and later refreshes send the request, so the id has to be there before them.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'

/** The members' best fights against one boss of the guild. */
export class GuildHarmRans extends UIBase {
  private copyId = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUILDHARMRANKS', copyId => {
      this.copyId = copyId
    })
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(12524, { copyId: this.copyId }, ({ recordFightValueList }) => {
      // The server may leave the list out or send null. Both count as empty, which hides the list
      // and shows `dk_common_juese` in its place.
      const records = recordFightValueList ?? []
      this.need('scrollView').active = records.length > 0
      this.need('dk_common_juese').active = !records.length
      this.need('scrollView', UIScrollView).setDataList(records)
    })
  }
}
