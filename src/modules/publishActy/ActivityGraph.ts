/*
 * Shows a poster on an ACTIVITYGRAPH message and keeps its address for the visit button. Visiting
 * leaves the window open.
 */
import { platform, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Poster, refusePoster } from '#managers/loginpop/popups.ts'
import { Global } from '#src/Global.ts'
import { Dialog } from '../tips/Dialog.ts'

/** The poster of the day, with a way to what it tells of. */
export class ActivityGraph extends Dialog {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private readonly mark = this.need('gou/gou')
  private url = ''

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('ACTIVITYGRAPH', this.present)
    this.tap('gou', () => {
      // The tick is only a visible state until hide reads it, so the player can change his mind
      // without anything being recorded.
      this.mark.active = !this.mark.active
    })
    this.tap('pulic_btn_yellow', this.visit)
    this.tap('pulic_btn_close3', this.hide)
  }

  private present({ id, url }: Poster): void {
    this.url = url
    const picture = DBMgr.data.ActivityPopDB[id]?.label
    // The image is looked up by the poster's id; without an entry, the picture already in place
    // stays.
    if (picture) ResMgr.loadImage(`others/${picture}`, this.need('bg', Sprite))
    this.show()
  }

  private visit(): void {
    // A local run opens the address through the engine, any other through the channel's SDK, if
    // there is one.
    if (Global.isLocal) platform.openAddress(this.url)
    else Global.platform?.callSDK('openUrl', this.url)
  }

  override hide(): void {
    if (this.mark.active) refusePoster()
    super.hide()
  }
}
