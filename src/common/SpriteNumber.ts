import { Node, Sprite } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'

/** 0: the text stands in the middle of the node, 1: it begins there, 2: it ends there. */
export type NumberAlign = 0 | 1 | 2

interface Sheet {
  readonly atlas: string
  /** The picture of each character. */
  readonly frames: readonly string[]
  readonly characters: string
  /** Room of a letter or digit, and of any other character. */
  readonly offset: number
  readonly other: number
  readonly align: NumberAlign
  readonly vertical: boolean
}

/** Characters whose pictures have other names. */
const spelled: Readonly<Record<string, string>> = { d: 'dian', w: 'wan' }
/** The decimal point is narrow and sits low. */
const POINT = { offset: 10, y: -11 }

/** A number that is written with pictures, one for each character. */
export class SpriteNumber extends Node {
  #sheet: Sheet = { atlas: '', frames: [], characters: '', offset: 0, other: 0, align: 0, vertical: false }
  #value = ''
  readonly #glyphs: Sprite[] = []

  constructor() {
    super('SpriteNumber')
  }

  static create(): SpriteNumber {
    for (;;) {
      const pooled = ObjectPool.shift<SpriteNumber>('SpriteNumber')
      // one that was given back in a window has ended with it
      if (!pooled || pooled.valid) return pooled ?? new SpriteNumber()
    }
  }

  /** The characters have the frames `prefix` + `first` to `prefix` + `last`. */
  sheet(
    atlas: string,
    prefix: string,
    last: number,
    characters: string,
    offset: number,
    other = 0,
    align: NumberAlign = 0,
    vertical = false,
    first = 0,
  ): void {
    const frames = Array.from({ length: last - first + 1 }, (_, i) => `${prefix}${first + i}`)
    this.#sheet = { atlas, frames, characters, offset, other, align, vertical }
  }

  /** The frames are listed, with "," between them. */
  sheet1(
    atlas: string,
    names: string,
    characters: string,
    offset: number,
    other = 0,
    align: NumberAlign = 0,
    vertical = false,
  ): void {
    this.#sheet = { atlas, frames: names.split(','), characters, offset, other, align, vertical }
  }

  /** The frames are named by their characters. */
  sheet2(
    atlas: string,
    prefix: string,
    characters: string,
    offset: number,
    other = 0,
    align: NumberAlign = 0,
    vertical = false,
    suffix = '',
  ): void {
    const frames = [...characters].map(character => `${prefix}${spelled[character] ?? character}${suffix}`)
    this.#sheet = { atlas, frames, characters, offset, other, align, vertical }
  }

  get offset(): number {
    return this.#sheet.offset
  }

  get value(): string {
    return this.#value
  }

  set value(text: string | number) {
    this.#value = String(text)
    const { align, vertical } = this.#sheet
    let end = 0
    for (const [k, character] of this.#value.split('').entries()) end += this.#put(k, character, end)
    for (const spare of this.#glyphs.slice(this.#value.length)) spare.node.active = false
    this.width = end
    const back = { 0: end / 2, 1: 0, 2: end }[align]
    for (const { node } of this.#glyphs.slice(0, this.#value.length)) {
      if (vertical) node.y += back
      else node.x -= back
    }
  }

  /** Sets one character behind those before it and answers the room that it takes. */
  #put(place: number, character: string, from: number): number {
    const { atlas, frames, characters, offset, other, vertical } = this.#sheet
    this.#glyphs[place] ??= this.add(new Node('glyph')).use(Sprite)
    const glyph = this.#glyphs[place]
    const point = character === 'd' && !vertical
    const room = point ? POINT.offset : /[a-z\d]/i.test(character) ? offset : other
    const middle = from + room / 2
    if (vertical) glyph.node.place(0, -middle)
    else glyph.node.place(middle, point ? POINT.y : 0)
    glyph.node.active = true
    const name = frames[characters.indexOf(character)]
    if (name && glyph.src === `${atlas}#${name}`) return room
    // a character without a picture keeps its room
    glyph.frame = undefined
    if (name) ResMgr.loadSpriteFrame(atlas, name, glyph)
    return room
  }

  /** Shows nothing and holds no pictures until it gets its next value. */
  erase(): void {
    for (const glyph of this.#glyphs) {
      glyph.node.active = false
      glyph.frame = undefined
    }
  }

  /** Back to those who wait for their next use; it stays where it hangs until then. */
  recovery(): void {
    this.erase()
    ObjectPool.push(this, 'SpriteNumber')
  }
}
