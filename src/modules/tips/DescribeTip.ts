import { RichText, stage } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import type { Events } from '#types'
import { keepOnScreen, resizeBox } from './bubbles.ts'
import { Dialog } from './Dialog.ts'

/** Height of the box without its text, and the most that shows of that at once. */
const RIM = 36
const MAX_TEXT_HEIGHT = 405

/** Explains something beside a place on the screen. */
export class DescribeTip extends Dialog {
  protected override layer = Layer.POP

  override init(): void {
    this.hear('DESCRIBETIP', this.describe, true)
    this.tap('bg', this.hide)
  }

  private describe({ text, wpos }: Events['DESCRIBETIP'][0]): void {
    const box = this.need('tips')
    const label = this.need('tips/scrollView/view/content', RichText)
    label.text = text
    const shown = Math.min(MAX_TEXT_HEIGHT, label.node.height)
    resizeBox(box, RIM + shown, shown)
    // on the side of the place that faces the middle of the screen
    const { x, y } = stage.canvas.toLocal(wpos)
    box.place(x - (Math.sign(x) || -1) * (box.width / 2), y > 0 ? y : y + box.height)
    keepOnScreen(box)
    this.show()
  }
}
