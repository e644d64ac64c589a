/*
 * Opens on a debuginfo event and puts its text into one scrollable label in place of the former
 * text, until a tap on the backdrop closes it.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'

declare module '#types' {
  interface Events {
    debuginfo: [text: string]
  }
}

/** Shows a developer a long text. */
export class DebugInfo extends UIBase {
  override init(): void {
    this.layer = Layer.CANVAS
    this.tap('blackBg', this.hide)
    this.openOn('debuginfo', text => {
      this.need('scrollview/view/content/item', Label).text = text
    })
  }
}
