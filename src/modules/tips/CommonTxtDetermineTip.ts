/*
 * Asks a question from the language table and runs the asker's callback on consent, before the
 * window hides; refusing runs nothing.
 */
import { Z_MAX } from '#engine'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Dialog } from './Dialog.ts'

/** Asks a language text, and answers only who agrees. */
export class CommonTxtDetermineTip extends Dialog {
  private cb: (() => void) | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.node.z = Z_MAX
    this.hear('COMMONTXTDETERMINETIP', this.ask)
    this.tap('btnConfirm', () => {
      this.cb?.()
      this.hide()
    })
    this.tap('btnCancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private ask({ langId, cb }: { langId: number; cb?: () => void }): void {
    // Replaced even by undefined, so agreeing to this question can't run the callback of an
    // earlier one.
    this.cb = cb
    this.write('descLbl', DBMgr.getLang(langId))
    this.show()
  }
}
