import { Lettering } from './lettering.ts'
import { copy, own } from './own.ts'
import { breakLines, ruler, type TextStyle } from './text.ts'

export type VerticalAlign = 'top' | 'center' | 'bottom'

/**
 * How text and box meet: the box follows the text ("free"), the height follows the lines that a given width makes
 * ("wrap"), the text gets smaller until it fits ("shrink"), or it is cut off at the box ("clip").
 */
export type TextFit = 'free' | 'wrap' | 'shrink' | 'clip'

/** A text in one style; its colour is the node's. */
export class Label extends Lettering {
  #text = ''
  #lineHeight = 0
  #valign: VerticalAlign = 'center'
  #fit: TextFit = 'free'
  #lines: readonly string[] = []
  #shownSize = 22
  /** Set while the label itself gives the node its size. */
  #sizing = false

  constructor() {
    super('center')
  }

  protected override measure(): void {
    const { node } = this
    const text = this.#text
    this.#shownSize = this.size
    const wraps = this.#fit === 'wrap' || (this.#fit !== 'free' && node.height >= 2 * this.lineHeight)
    this.#lines = wraps ? breakLines(text, node.width, this.style) : text.split('\n')
    if (this.#fit === 'shrink') this.#shrink(wraps)
    const height = Math.max(1, this.#lines.length) * this.lineHeight
    this.#sizing = true
    if (this.#fit === 'free') {
      node.resize(Math.max(0, ...this.#lines.map(line => ruler.width(line, this.style))), height)
    } else if (this.#fit === 'wrap') node.resize(node.width, height)
    this.#sizing = false
  }

  #shrink(wraps: boolean): void {
    const { width, height } = this.node
    const tooBig = () =>
      this.#lines.length * this.lineHeight > height + this.lineHeight * 0.35 ||
      this.#lines.some(line => ruler.width(line, this.style) > width + 0.5)
    while (this.#shownSize > 8 && tooBig()) {
      this.#shownSize--
      if (wraps) this.#lines = breakLines(this.#text, width, this.style)
    }
  }

  get text(): string {
    return this.#text
  }

  set text(text: string | number) {
    const next = String(text ?? '')
    if (next === this.#text) return
    this.#text = next
    this.reset()
  }

  /** The lines as they are shown. */
  get lines(): readonly string[] {
    void this.node.width
    return this.#lines
  }

  get style(): TextStyle {
    return { font: this.family, size: this.#shownSize, bold: this.bold }
  }

  /** Distance of the lines; 0 asks for what suits the size. */
  get lineHeight(): number {
    const scale = this.#shownSize / this.size
    return this.#lineHeight ? this.#lineHeight * scale : Math.round(this.#shownSize * 1.3)
  }

  set lineHeight(height: number) {
    this.#lineHeight = height
    this.reset()
  }

  get valign(): VerticalAlign {
    return this.#valign
  }

  set valign(align: VerticalAlign) {
    this.#valign = align
    this.redraw()
  }

  get fit(): TextFit {
    return this.#fit
  }

  set fit(fit: TextFit) {
    if (fit === this.#fit) return
    this.#fit = fit
    // another box breaks the lines anew
    this.node[own].arrange = fit === 'free' ? undefined : () => this.#sizing || this.reset()
    this.reset()
  }

  override [copy](from: this): void {
    super[copy](from)
    this.#text = from.#text
    this.#lineHeight = from.#lineHeight
    this.#valign = from.#valign
    this.fit = from.#fit
    this.reset()
  }
}
