/*
 * Shows a confirmation dialog when KUNLUNTIP arrives, and on ok closes and runs the callback that
 * came with the event. A new request overwrites the tag and callback of the one before. A ticked
 * box stores an expiry time under the tag, which the dialog writes but doesn't read back.
 */
import { Label, platform } from '#engine'
import { Entrance, Layer, ZOrder } from '#koru/ui/window.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { Dialog } from '#modules/tips/Dialog.ts'
import type { Events } from '#types'

const WEEK_MS = 7 * DAY_MS

/** Asks before a run begins. With its box ticked, it isn't asked for a week. */
export class KunlunTip extends Dialog {
  protected override layer = Layer.CANVAS
  private readonly box = this.need('dk_common_gouxuan')
  private readonly mark = this.need('dk_common_gouxuan/img_common_gou')
  private tag = ''
  private confirmed: (() => void) | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.node.z = ZOrder.ALERT
    this.hear('KUNLUNTIP', this.ask)
    this.tap(this.box, () => {
      this.mark.active = !this.mark.active
    })
    this.tap('ok', this.confirm)
    for (const way of ['cancel', 'dk_common_menhei80']) this.tap(way, this.hide)
  }

  private ask({ txt, timeLab, tag = '', cb }: Events['KUNLUNTIP'][0]): void {
    if (!txt) return
    this.tag = tag
    this.confirmed = cb
    this.mark.active = false
    this.box.active = timeLab !== undefined
    this.need('dk_common_gouxuan/lab_1', Label).text = timeLab ?? ''
    this.write('txt', txt)
    this.show()
  }

  private confirm(): void {
    const { confirmed } = this
    if (this.box.active && this.mark.active && this.tag) {
      platform.storage.set(this.tag, String(Date.now() + WEEK_MS))
    }
    // Hidden before the callback runs, so a callback that raises the same event again doesn't have
    // its new question closed at once.
    this.hide()
    confirmed?.()
  }
}
