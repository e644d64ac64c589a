/*
 * Lists the gathering log in a popup. Both start and flushData request 13711 anew, and showList
 * gets the answer's list, which may be null, together with the node named for the empty case.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { showList } from '../cards.ts'

/** What the player's creatures have gathered, robbed and lost. */
export class CreaturGatherRecord extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    for (const path of ['dk_common_menhei80', 'public_btn_close']) this.tap(path, this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(13711, {}, ({ campCollectRecordList }) => {
      showList(this.need('scrollView', UIScrollView), this.need('empty'), campCollectRecordList)
    })
  }
}
