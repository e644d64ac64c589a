/*
 * Places a tip above the tag node it receives, with text and x taken from the marks on that node.
 */
import { marks, type Node, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'

const LIFT = 11

/** Explains one trait of a boss, just above its label. */
export class ChaosLabyrinthTagTip extends UIBase {
  override init(): void {
    this.hear('CHAOSLABYRINTHTAGTIP', this.explain, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  private explain(tag: Node): void {
    this.show()
    // The tag may have been destroyed by now.
    if (!tag.valid) return void this.hide()
    const { desc = '', posX } = marks(tag)
    const { x, y } = this.node.toLocal(tag.toWorld(0, 0))
    this.need('tip/descLbl', RichText).text = desc
    // A posX of 0 counts as unset, and the tag's own x is used.
    this.need('tip').place(posX || x, y + LIFT)
  }
}
