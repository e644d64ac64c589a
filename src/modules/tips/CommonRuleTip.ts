import { RichText, ScrollView, stage } from '#engine'
import { Entrance, Layer } from '#koru/ui/window.ts'
import type { Events } from '#types'
import { keepOnScreen, resizeBox } from './bubbles.ts'
import { Dialog } from './Dialog.ts'

/** Height of the box without its text, and what it and its text have at most. */
const RIM = 83
const MAX_HEIGHT = 625
const MOST_TEXT = 550

/** Explains a feature beside the button that was tapped. */
export class CommonRuleTip extends Dialog {
  protected override layer = Layer.POP
  private readonly box = this.need('tips')
  private readonly scroll = this.need('tips/scrollView', ScrollView)

  override init(): void {
    this.popup = Entrance.POP
    this.hear('COMMONRULETIP', this.explain, true)
    this.tap('dk_common_menhei80', this.hide)
    this.scroll.node.on('scrolling', this.point, this)
  }

  private explain({ desc, target }: Events['COMMONRULETIP'][0]): void {
    const text = this.need('tips/scrollView/view/content/item', RichText)
    text.text = desc
    const { height } = text.node
    if (height > MAX_HEIGHT) resizeBox(this.box, MAX_HEIGHT, MOST_TEXT)
    else resizeBox(this.box, RIM + height, height + 3)
    const at = stage.canvas.toLocal(target.toWorld())
    // it unfolds towards the middle of the screen
    this.box.anchor(at.x > 0 ? 1 : 0, at.y > 0 ? 1 : 0)
    this.box.place(at.x - 20, at.y - 15)
    keepOnScreen(this.box)
    this.show()
    this.point()
  }

  /** An arrow tells that there is more text below. */
  private point(): void {
    this.need('tips/arrowImg').active = this.scroll.offset.y < this.scroll.maxOffset.y - 1
  }
}
