/*
 * Takes a version typed by the player, stores it in `HotUpdateTool` and emits `FORCEUPDATE`, then
 * closes.
 */
import { EditBox } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import { isVersion } from '#utils/versions.ts'
import { Dialog } from '../tips/Dialog.ts'

/** For developers: updates a phone build to a version of their choice. */
export class VersionView extends Dialog {
  protected override layer = Layer.CANVAS
  private readonly version = this.need('edit/editbox', EditBox)

  override init(): void {
    this.tap('btn', () => {
      const { text } = this.version
      // Text that isn't a version is ignored, and the window stays open for another try.
      if (!isVersion(text)) return
      HotUpdateTool.version = text
      MsgMgr.emit('FORCEUPDATE', false)
      this.hide()
    })
  }
}
