/*
 * Asks a question given as ready text and broadcasts the consent with the window as argument;
 * refusing only hides it.
 */
import { Z_MAX } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    COMMONDETERMINETIPCONFIRM: [window: CommonDetermineTip]
  }
}

/** Asks something, and tells everybody when the player agrees. */
export class CommonDetermineTip extends Dialog {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.node.z = Z_MAX
    this.hear('COMMONDETERMINETIP', this.ask)
    this.tap('ok', () => {
      // Hidden before the message goes out, so a listener that asks the next question at once
      // doesn't have it closed by this tap.
      this.hide()
      MsgMgr.emit('COMMONDETERMINETIPCONFIRM', this)
    })
    this.tap('cancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private ask(text?: string): void {
    if (!text) return
    this.write('richtext', text)
    this.show()
  }
}
