/*
 * Puts a question with the text and callback of an `EMBATTLEREPLACETIP` event. Confirming runs the
 * callback, if one was given, and closes the window; the other two buttons just close it.
 */
import { Layer } from '#koru/ui/window.ts'
import type { Events } from '#types'
import { Dialog } from '../tips/Dialog.ts'

/** Asks before somebody leaves one team for another. */
export class EmbattleReplaceTip extends Dialog {
  protected override layer = Layer.POP

  override init(): void {
    this.hear('EMBATTLEREPLACETIP', this.ask, true)
    this.tap('btnCancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private ask({ des, cb }: Events['EMBATTLEREPLACETIP'][0]): void {
    this.tap('btnConfirm', () => {
      cb?.()
      this.hide()
    })
    this.write('des', des)
    this.show()
  }
}
