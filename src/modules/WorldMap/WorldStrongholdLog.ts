/*
 * Opens with a stronghold's id, requests its attack log and hands the entries to a scroll view,
 * whose cells each turn one entry into a line of rich text.
 */
import { Component, RichText } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { StrongholdLogEntry } from './messages.ts'

export class WorldStrongholdLogItem extends Component implements ListCell<StrongholdLogEntry> {
  showItem({ name, cpId, damage }: StrongholdLogEntry): void {
    // A level missing from the table leaves its name blank instead of failing.
    const level = DBMgr.data.strongholdLevelDB[cpId]?.name ?? ''
    // Escaped, so that markup in a player's name is shown as text and not applied.
    this.need('rt1', RichText).text = DBMgr.getLang(1629 /* …攻打了…，造成… */, RichText.escape(name), level, damage)
  }
}

/** The last attacks on a stronghold. */
export class WorldStrongholdLog extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDSTRONGHOLDLOG', shId => {
      this.request(13505, { shId }, ({ shLogInfoList }) => {
        // An answer without a list is treated as an empty one.
        const entries = shLogInfoList ?? []
        this.need('scrollView', UIScrollView).setDataList(entries)
        this.need('empty').active = entries.length === 0
      })
    })
    for (const name of ['pulic_btn_close', 'dk_common_menhei80']) this.tap(name, this.hide)
  }
}
