import { assets } from './assets.ts'
import { Drawing } from './drawing.ts'
import type { Outline } from './markup.ts'
import { copy, copyFields, settleLater } from './own.ts'

export type Align = 'left' | 'center' | 'right'

/** How a text is written that the game sets. */
export abstract class Lettering extends Drawing {
  #size = 22
  #font = ''
  #family = ''
  #bold = false
  #align: Align
  #outline: string | undefined
  #outlineWidth = 2
  #outlined = true

  constructor(align: Align) {
    super()
    this.#align = align
  }

  /** Breaks the text into lines and gives the node its size. */
  protected abstract measure(): void

  readonly #measure = () => this.measure()

  /** The text takes another room. */
  protected reset(): void {
    settleLater(this.node, this.#measure)
    this.redraw()
  }

  /** Font size in design units. */
  get size(): number {
    return this.#size
  }

  set size(size: number) {
    if (size === this.#size) return
    this.#size = size
    this.reset()
  }

  /** Path of the font, "ttf/CTKaiTiSJ"; empty for the plain one. Loads it where that is needed. */
  get font(): string {
    return this.#font
  }

  set font(path: string) {
    if (path === this.#font) return
    this.#font = path
    const use = (family = '') => {
      if (path !== this.#font || !this.valid) return
      this.#family = family
      this.reset()
    }
    if (path) assets.load('font', path, font => use(font?.data))
    else use()
  }

  /** The font families that the text is written in right now. */
  get family(): string {
    return this.#family
  }

  get bold(): boolean {
    return this.#bold
  }

  set bold(bold: boolean) {
    if (bold === this.#bold) return
    this.#bold = bold
    this.reset()
  }

  get align(): Align {
    return this.#align
  }

  set align(align: Align) {
    this.#align = align
    this.redraw()
  }

  /** Colour of the rim, "#rrggbb" or "#rrggbbaa"; `undefined` for none. */
  get outline(): string | undefined {
    return this.#outline
  }

  set outline(color: string | undefined) {
    this.#outline = color
    this.redraw()
  }

  get outlineWidth(): number {
    return this.#outlineWidth
  }

  set outlineWidth(width: number) {
    this.#outlineWidth = width
    this.redraw()
  }

  /** Switches the rim off and on again; it keeps its colour. */
  get outlined(): boolean {
    return this.#outlined
  }

  set outlined(outlined: boolean) {
    this.#outlined = outlined
    this.redraw()
  }

  /** What is to be drawn around the letters. */
  get rim(): Outline | undefined {
    return this.#outline && this.#outlined ? { color: this.#outline, width: this.#outlineWidth } : undefined
  }

  override [copy](from: this): void {
    copyFields<Lettering>(this, from, ['size', 'font', 'bold', 'align', 'outline', 'outlineWidth', 'outlined'])
  }
}
