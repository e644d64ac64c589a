import { sizes } from '#art/style.ts'
import { type Node, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { fit } from './fit.ts'

/** Height that the sheet has for a text as it comes. */
const TEXT_AREA_HEIGHT = 120
/** Short texts have large letters. */
const looks = [
  { size: sizes.large, wider: 0, maxHeight: 220 },
  { size: sizes.body, wider: 280, maxHeight: 460 },
  { size: sizes.small, wider: 480, maxHeight: 460 },
] as const
/** Distance of the lines, in sizes. */
const LINE_SPACING = 1.5
/** Texts below this height stand in the middle of the sheet. */
const SHORT_TEXT_HEIGHT = 60

/** Base of the small windows that ask one thing or tell one thing; see `Question` in the kit for their prefabs. */
export abstract class Dialog extends UIBase {
  protected override layer: string = Layer.TOP
  /** What the sheet has gained for its text. */
  #wider = 0
  #higher = 0

  /** Writes a text on the sheet, which grows with it: what stands above and below makes way. */
  protected write(path: string, words: string): void {
    const text = this.need(path, RichText)
    const { node } = text
    const width = node.width - this.#wider
    text.text = words
    const { wider } = fit(looks, (size, more) => {
      text.size = size
      text.lineHeight = LINE_SPACING * size
      node.width = width + more
      return node.height
    })
    text.align = node.height < SHORT_TEXT_HEIGHT ? 'center' : 'left'
    this.#grow(node, wider - this.#wider, Math.max(0, node.height - TEXT_AREA_HEIGHT) - this.#higher)
  }

  #grow(text: Node, wider: number, higher: number): void {
    const sheet = this.need('panel')
    for (const node of [...this.node.children, ...sheet.children]) {
      if (node !== sheet && node !== text) node.y += (Math.sign(node.y) * higher) / 2
    }
    const close = this.find('pulic_btn_close')
    if (close) close.x += wider / 2
    sheet.resize(sheet.width + wider, sheet.height + higher)
    this.#wider += wider
    this.#higher += higher
  }
}
