/*
 * Base for windows with a yes and a no: a subclass wires the taps through `listen`, then puts each
 * question through `ask`.
 */
import { Z_MAX } from '#engine'
import { Entrance } from '#koru/ui/window.ts'
import { Dialog } from './Dialog.ts'

export type Answer = (ok: boolean) => void

/** Asks a question over everything else, and answers whoever asked last, once. */
export abstract class YesNo extends Dialog {
  private cb: Answer | undefined

  protected listen(backdrop: string): void {
    this.popup = Entrance.POP
    this.node.z = Z_MAX
    this.tap('ok', () => this.answer(true))
    this.tap('cancel', () => this.answer(false))
    this.tap(backdrop, () => this.answer(false))
  }

  protected ask(words: string, cb?: Answer): void {
    this.cb = cb
    this.write('richtext', words)
    this.show()
  }

  private answer(ok: boolean): void {
    const { cb } = this
    // Cleared and hidden before the call, so a callback may ask the next question at once.
    this.cb = undefined
    this.hide()
    cb?.(ok)
  }
}
