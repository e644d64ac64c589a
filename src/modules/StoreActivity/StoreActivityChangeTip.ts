/*
 * Offers two ways on once the event has changed: both buttons close the open windows, and
 * confirming then shows the store again.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'

/** Tells that another event has begun, and leads there. */
export class StoreActivityChangeTip extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('pulic_btn_yellow', this.onConfirm)
    this.tap('btn_common_zi', this.onCancel)
  }

  private onConfirm(): void {
    // Comes first, since the store would otherwise be among the windows to close.
    UIMgr.closeAllOpen()
    UIMgr.show(UIEnums.STOREACTIVITY)
  }

  private onCancel(): void {
    UIMgr.closeAllOpen()
  }
}
