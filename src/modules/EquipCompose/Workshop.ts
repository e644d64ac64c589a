/*
 * Gives the workshop's windows a common opening: init sets the popup entrance and the back button,
 * and start plays a sound, places the title and draws through the subclass's updateView.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { placeTitle } from '#utils/screenEdges.ts'

const WORKSHOP_SOUND = 1102

/** Base of the workshop's windows. */
export abstract class Workshop extends UIBase {
  abstract updateView(): void

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
  }

  override start(): void {
    MsgMgr.emit('SOUND', WORKSHOP_SOUND)
    placeTitle(this.need('title'))
    this.updateView()
  }
}
