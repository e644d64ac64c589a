import { assets } from './assets.ts'
import type { SpriteFrame } from './frame.ts'
import { Lettering } from './lettering.ts'
import { escapeMarkup, type Link, type Outline, parseMarkup, plainText, type Run } from './markup.ts'
import { copy, copyFields, own } from './own.ts'
import { breakLines, ruler } from './text.ts'
import type { TouchInfo } from './touch.ts'

export type { Link, Outline } from './markup.ts'

/** A run of one style on one line, or a picture; x and y are its left edge and its middle in the node's space. */
export interface Span {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly text: string
  readonly image: SpriteFrame | undefined
  /** Font size, or the picture's height. */
  readonly size: number
  /** As it is to be drawn: the node's colour is in it already. */
  readonly color: string
  readonly bold: boolean
  readonly underline: boolean
  readonly outline: Outline | undefined
  readonly link: Link | undefined
}

/** What links may call, by name. */
export type LinkHandlers = Readonly<Record<string, (touch: TouchInfo, param: string) => void>>

interface Part {
  readonly run: Run
  readonly text: string
  readonly image: SpriteFrame | undefined
  readonly x: number
  readonly width: number
  readonly size: number
}

interface Line {
  readonly parts: Part[]
  width: number
  height: number
}

/** Around a link, for fingers. */
const LINK_MARGIN = 4
/** A text that is too tall gets smaller by this share of its size at a time, and never below the least. */
const SHRINK = { step: 0.05, least: 0.6 } as const

const heightOf = (lines: readonly Line[]) => lines.reduce((sum, line) => sum + line.height, 0)

/** A text with markup (see `parseMarkup`); its colour is the node's where the markup names none. */
export class RichText extends Lettering {
  #text = ''
  #runs: readonly Run[] = []
  #lines: readonly Line[] = []
  #lineHeight = 0
  #maxHeight = 0
  #atlas = ''
  #wraps = this.node.width > 0
  /** The width for which the lines were broken. */
  #broken = 0
  /** Links whose handler is not here do nothing. */
  handlers: LinkHandlers = {}

  /** What a reader sees of a marked-up text. */
  static plain(markup: string): string {
    return plainText(markup)
  }

  /** For names and chat lines: they show as they are and can't bring markup of their own. */
  static escape(text: string): string {
    return escapeMarkup(text)
  }

  constructor() {
    super('left')
    this.node[own].arrange = () => {
      if (this.#wraps && this.node.width !== this.#broken) this.reset()
    }
  }

  protected override measure(): void {
    const { node } = this
    this.#broken = this.#wraps ? node.width : 0
    let scale = 1
    let lines = this.#breakLines(scale)
    while (this.#maxHeight && heightOf(lines) > this.#maxHeight && scale > SHRINK.least) {
      scale = Math.max(SHRINK.least, scale - SHRINK.step)
      lines = this.#breakLines(scale)
    }
    this.#lines = lines
    node.resize(this.#broken || Math.max(...lines.map(line => line.width)), heightOf(lines))
  }

  /** The lines, with all letters at this share of their size. */
  #breakLines(scale: number): Line[] {
    const room = this.#broken || Number.POSITIVE_INFINITY
    const lineHeight = this.#lineHeight * scale
    const lines: Line[] = [{ parts: [], width: 0, height: 0 }]
    const put = (part: Omit<Part, 'x'>, height: number) => {
      const line = lines.at(-1)!
      line.parts.push({ ...part, x: line.width })
      line.width += part.width
      line.height = Math.max(line.height, height)
    }
    const feed = () => void lines.push({ parts: [], width: 0, height: 0 })
    for (const run of this.#runs) {
      const used = lines.at(-1)!.width
      if (run.image) {
        const image = this.#picture(run.image)
        if (!image) continue
        const size = Math.min(image.height, lineHeight || image.height)
        const width = (image.width * size) / image.height
        if (used && used + width > room) feed()
        put({ run, text: '', image, width, size }, size)
        continue
      }
      const size = (run.size ?? this.size) * scale
      const style = { font: this.family, size, bold: this.bold || !!run.bold }
      const broken = breakLines(run.text, room, style, room - used)
      for (const [i, line] of broken.entries()) {
        if (i) feed()
        // blanks at a line's end must not push it aside
        const text = i < broken.length - 1 ? line.trimEnd() : line
        if (text) put({ run, text, image: undefined, width: ruler.width(text, style), size }, Math.round(size * 1.3))
      }
    }
    for (const line of lines) line.height = lineHeight || line.height || Math.round(this.size * scale * 1.3)
    return lines
  }

  #picture(name: string): SpriteFrame | undefined {
    if (!this.#atlas) return undefined
    let frame: SpriteFrame | undefined
    let late = false
    assets.load('atlas', this.#atlas, asset => {
      frame = asset?.data.frame(name)
      if (late && frame && this.node.valid) this.reset()
    })
    late = true
    return frame
  }

  /** What is to be drawn, line by line. */
  get spans(): readonly Span[] {
    const { x, y, width, height } = this.node.box
    const share = { left: 0, center: 0.5, right: 1 }[this.align]
    let top = y + height
    return this.#lines.flatMap(line => {
      const left = x + (width - line.width) * share
      const middle = top - line.height / 2
      top -= line.height
      return line.parts.map(({ run, text, image, size, ...part }) => ({
        x: left + part.x,
        y: middle,
        width: part.width,
        text,
        image,
        size,
        color: run.color ?? this.node.color,
        bold: this.bold || !!run.bold,
        underline: !!run.underline,
        outline: run.outline ?? this.rim,
        link: run.link,
      }))
    })
  }

  override onEnable(): void {
    this.#listen()
  }

  override onDisable(): void {
    this.node.off('touchend', this.#tap, this)
  }

  /** Only a text with links is in the way of fingers. */
  #listen(): void {
    if (this[own].on && this.#runs.some(run => run.link)) this.node.on('touchend', this.#tap, this)
    else this.node.off('touchend', this.#tap, this)
  }

  #tap(touch: TouchInfo): void {
    const link = this.#linkAt(touch.x, touch.y)
    if (!link || link !== this.#linkAt(touch.startX, touch.startY)) return
    if (!Object.hasOwn(this.handlers, link.handler)) return
    touch.stop()
    this.handlers[link.handler]?.(touch, link.param)
  }

  #linkAt(worldX: number, worldY: number): Link | undefined {
    const { x, y } = this.node.toLocal({ x: worldX, y: worldY })
    const hit = (s: Span) =>
      s.link &&
      x >= s.x - LINK_MARGIN &&
      x <= s.x + s.width + LINK_MARGIN &&
      Math.abs(y - s.y) <= s.size * 0.65 + LINK_MARGIN
    return this.spans.find(hit)?.link
  }

  get text(): string {
    return this.#text
  }

  set text(text: string | number) {
    const next = String(text ?? '')
    if (next === this.#text) return
    this.#text = next
    this.#runs = parseMarkup(next)
    this.#listen()
    this.reset()
  }

  /** The text without its markup, as a reader sees it. */
  get plain(): string {
    return this.#runs.map(run => run.text).join('')
  }

  /** Width at which lines break, which is then the node's; 0 for none. A node that has a width begins with it. */
  get maxWidth(): number {
    return this.#wraps ? this.node.width : 0
  }

  set maxWidth(width: number) {
    this.#wraps = width > 0
    if (this.#wraps) this.node.width = width
    this.reset()
  }

  /** Height above which the text gets smaller to fit; 0 for none. */
  get maxHeight(): number {
    return this.#maxHeight
  }

  set maxHeight(height: number) {
    this.#maxHeight = height
    this.reset()
  }

  /** Distance of the lines; 0 lets each line follow what is in it. */
  get lineHeight(): number {
    return this.#lineHeight
  }

  set lineHeight(height: number) {
    this.#lineHeight = height
    this.reset()
  }

  /** Where the pictures of `<img src='name' />` come from, such as "ui/faces"; without it there are none. */
  get atlas(): string {
    return this.#atlas
  }

  set atlas(path: string) {
    this.#atlas = path
    this.reset()
  }

  override [copy](from: this): void {
    super[copy](from)
    this.#wraps = from.#wraps
    copyFields<RichText>(this, from, ['text', 'lineHeight', 'maxHeight', 'atlas'])
  }
}
