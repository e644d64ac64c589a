import { Component } from './component.ts'
import type { Node } from './node.ts'
import { copy, copyFields, own, settleLater } from './own.ts'

/** From left to right, from top to bottom, or in rows that break at the node's width. */
export type LayoutKind = 'row' | 'column' | 'grid'
export type Place = 'start' | 'center' | 'end'

const shares = { start: 0, center: 0.5, end: 1 } as const

/** A child with the room that it takes along its line and across it. */
interface Item {
  readonly node: Node
  readonly along: number
  readonly across: number
}

interface Line {
  readonly items: Item[]
  along: number
  across: number
}

/** Sets the active children of its node one after another, and again when one of them comes, goes or changes its size. */
export class Layout extends Component {
  #kind: LayoutKind = 'row'
  #byColumns = false
  #gapX = 0
  #gapY = 0
  #left = 0
  #right = 0
  #top = 0
  #bottom = 0
  #align: Place = 'start'
  #across: Place | undefined
  #resize = false
  #scaled = false
  #working = false

  constructor() {
    super()
    this.node[own].arrange = what => {
      if (what === 'room' || this.#scaled) this.#later()
    }
    this.#later()
  }

  #later(): void {
    if (!this.#working) settleLater(this.node, this.#arrange)
  }

  /** Works everything out at once, where the next frame or the next look at the node's size is too late. */
  layoutNow(): void {
    this.#later()
    void this.node.width
  }

  override onEnable(): void {
    this.#later()
  }

  readonly #arrange = (): void => {
    if (!this.enabled || !this.node.valid) return
    const { node } = this
    const upright = this.#kind === 'column' || (this.#kind === 'grid' && this.#byColumns)
    const grid = this.#kind === 'grid'
    const pads = [this.#left + this.#right, this.#top + this.#bottom] as const
    const [padAlong, padAcross] = upright ? [pads[1], pads[0]] : pads
    const [sizeAlong, sizeAcross] = upright ? [node.height, node.width] : [node.width, node.height]
    const [gap, lineGap] = upright ? [this.#gapY, this.#gapX] : [this.#gapX, this.#gapY]
    const room = grid ? sizeAlong - padAlong : Number.POSITIVE_INFINITY
    const lines = this.#quietly(() => this.#lines(upright, gap, room))
    const along = Math.max(0, ...lines.map(line => line.along))
    const across = lines.reduce((sum, line) => sum + line.across, lineGap * Math.max(0, lines.length - 1))
    if (this.#resize) {
      const long = grid ? sizeAlong : along + padAlong
      const wide = grid || this.#across ? across + padAcross : sizeAcross
      this.#quietly(() => (upright ? node.resize(wide, long) : node.resize(long, wide)))
    }
    this.#put(lines, upright, gap, lineGap, along, across)
  }

  /** What the work itself changes is no reason for more of it. */
  #quietly<T>(work: () => T): T {
    this.#working = true
    try {
      return work()
    } finally {
      this.#working = false
    }
  }

  #lines(upright: boolean, gap: number, room: number): Line[] {
    const lines: Line[] = []
    let line: Line | undefined
    for (const node of this.node.children) {
      if (!node.active) continue
      const width = node.width * (this.#scaled ? Math.abs(node.scaleX) : 1)
      const height = node.height * (this.#scaled ? Math.abs(node.scaleY) : 1)
      const [along, across] = upright ? [height, width] : [width, height]
      if (!line || line.along + gap + along > room + 0.01) {
        line = { items: [], along: -gap, across: 0 }
        lines.push(line)
      }
      line.items.push({ node, along, across })
      line.along += gap + along
      line.across = Math.max(line.across, across)
    }
    return lines
  }

  #put(lines: Line[], upright: boolean, gap: number, lineGap: number, along: number, across: number): void {
    const { x, y, width, height } = this.node.box
    const innerX = width - this.#left - this.#right
    const innerY = height - this.#top - this.#bottom
    const [roomAlong, roomAcross] = upright ? [innerY, innerX] : [innerX, innerY]
    const share = shares[this.#across ?? 'start']
    let lineAt = (roomAcross - across) * share
    for (const line of lines) {
      let at = (roomAlong - along) * shares[this.#align]
      for (const item of line.items) {
        const { node } = item
        const aside = lineAt + (line.across - item.across) * share
        const [right, down] = upright ? [aside, at] : [at, aside]
        const [itemWidth, itemHeight] = upright ? [item.across, item.along] : [item.along, item.across]
        const keeps = this.#kind !== 'grid' && !this.#across
        node.place(
          keeps && upright ? node.x : x + this.#left + right + itemWidth * node.anchorX,
          keeps && !upright ? node.y : y + height - this.#top - down - itemHeight * (1 - node.anchorY),
        )
        at += item.along + gap
      }
      lineAt += line.across + lineGap
    }
  }

  get kind(): LayoutKind {
    return this.#kind
  }

  set kind(kind: LayoutKind) {
    this.#kind = kind
    this.#later()
  }

  /** A grid fills columns first, which break at the node's height. */
  get byColumns(): boolean {
    return this.#byColumns
  }

  set byColumns(byColumns: boolean) {
    this.#byColumns = byColumns
    this.#later()
  }

  /** Both gaps at once; reads the horizontal one. Negative ones let the children overlap. */
  get gap(): number {
    return this.#gapX
  }

  set gap(gap: number) {
    this.#gapX = gap
    this.gapY = gap
  }

  get gapX(): number {
    return this.#gapX
  }

  set gapX(gap: number) {
    this.#gapX = gap
    this.#later()
  }

  get gapY(): number {
    return this.#gapY
  }

  set gapY(gap: number) {
    this.#gapY = gap
    this.#later()
  }

  get paddingLeft(): number {
    return this.#left
  }

  set paddingLeft(padding: number) {
    this.#left = padding
    this.#later()
  }

  get paddingRight(): number {
    return this.#right
  }

  set paddingRight(padding: number) {
    this.#right = padding
    this.#later()
  }

  get paddingTop(): number {
    return this.#top
  }

  set paddingTop(padding: number) {
    this.#top = padding
    this.#later()
  }

  get paddingBottom(): number {
    return this.#bottom
  }

  set paddingBottom(padding: number) {
    this.#bottom = padding
    this.#later()
  }

  /** Where the children stand along their line when there is room left. */
  get align(): Place {
    return this.#align
  }

  set align(align: Place) {
    this.#align = align
    this.#later()
  }

  /** Where they stand across it. Without it a row leaves their y and its own height alone, a column x and width. */
  get across(): Place | undefined {
    return this.#across
  }

  set across(across: Place | undefined) {
    this.#across = across
    this.#later()
  }

  /** The node takes the size of what is in it; a grid only across its lines. */
  get resize(): boolean {
    return this.#resize
  }

  set resize(resize: boolean) {
    this.#resize = resize
    this.#later()
  }

  /** Scaled children take their scaled room; else a pressed or popping one would push the others. */
  get scaled(): boolean {
    return this.#scaled
  }

  set scaled(scaled: boolean) {
    this.#scaled = scaled
    this.#later()
  }

  override [copy](from: this): void {
    copyFields<Layout>(this, from, ['kind', 'byColumns', 'gapX', 'gapY', 'align', 'across', 'resize', 'scaled'])
    copyFields<Layout>(this, from, ['paddingLeft', 'paddingRight', 'paddingTop', 'paddingBottom'])
  }
}
