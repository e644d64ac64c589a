import { Component, clone, type Node, ScrollView } from '#engine'
import { showItem } from '#koru/ui/cells.ts'

/** Within this distance from the end the player still counts as reading the newest line. */
const END_TOLERANCE = 40

/**
 * The lines of a chat: rows of different heights, of which only those in view exist. The content is anchored at its lower
 * edge and the rows stand on the newest one, so nothing jumps when an older row turns out higher than the pattern, which
 * is the content's first child. Scrolling walks from row to row, and costs the same however long the list is.
 */
export class LineList<T = unknown> extends Component {
  private readonly scroll = this.need('', ScrollView)
  private readonly view = this.need('view')
  private readonly content = this.need('view/content')
  private readonly pattern = this.content.children[0]!
  private lines: readonly T[] = []
  /** By index: what the row measured, or the pattern's height until it was drawn. */
  private heights: number[] = []
  private totalHeight = 0
  /** The lowest row in view, and how far it stands above the end of the list. */
  private lowest = { index: 0, bottom: 0 }
  private rows = new Map<number, Node>()
  private readonly spare: Node[] = []

  constructor() {
    super()
    this.node.on('scrolling', this.follow, this)
  }

  get isAtEnd(): boolean {
    return this.scrolled < END_TOLERANCE
  }

  /** Shows other lines, and goes to the newest one. */
  setDataList(lines: readonly T[]): void {
    this.spare.push(...this.rows.values())
    this.rows.clear()
    this.heights = []
    this.totalHeight = 0
    this.addHeights(lines)
    this.moveToEnd()
  }

  /** Shows the same lines with more at their end. What is in view stays there. */
  extend(lines: readonly T[]): void {
    const added = this.addHeights(lines)
    this.lowest.bottom += added
    this.content.y -= added
    this.content.height += added
    this.follow()
  }

  moveToEnd(): void {
    this.scroll.stop()
    this.lowest = { index: this.lines.length - 1, bottom: 0 }
    this.content.y = this.view.box.y
    this.follow()
    this.fitContent()
  }

  /** Takes the lines, and answers how much higher the new ones make the list. */
  private addHeights(lines: readonly T[]): number {
    const added = (lines.length - this.heights.length) * this.pattern.height
    this.lines = lines
    while (this.heights.length < lines.length) this.heights.push(this.pattern.height)
    this.totalHeight += added
    return added
  }

  /** How far the list is scrolled back from its end. */
  private get scrolled(): number {
    return this.view.box.y - this.content.y
  }

  private fitContent(): void {
    this.content.height = Math.max(this.totalHeight, this.view.height)
  }

  private follow(): void {
    const { heights, lowest, scrolled } = this
    const room = this.view.height
    while (lowest.index < heights.length - 1 && lowest.bottom > scrolled) lowest.bottom -= heights[++lowest.index]!
    while (lowest.index > 0 && lowest.bottom + heights[lowest.index]! <= scrolled) {
      lowest.bottom += heights[lowest.index--]!
    }

    const shown = new Map<number, Node>()
    let top = lowest.bottom
    for (let index = lowest.index; index >= 0 && top < Math.max(0, scrolled) + room; index--) {
      const row = this.rows.get(index) ?? this.drawRow(index)
      top += row.height
      row.y = top
      shown.set(index, row)
    }
    for (const [index, row] of this.rows) if (!shown.has(index)) this.spare.push(row)
    for (const row of this.spare) row.active = false
    this.rows = shown

    // Lines that don't fill the view begin at its top.
    if (this.totalHeight < room) for (const row of shown.values()) row.y += room - this.totalHeight
    // A content that changes its size disturbs the speed of a swipe, so that waits until the oldest line is near.
    if (top + room > Math.min(this.totalHeight, this.content.height)) this.fitContent()
  }

  private drawRow(index: number): Node {
    const row = this.spare.pop() ?? this.content.add(clone(this.pattern))
    row.active = true
    showItem(row, this.lines[index], index)
    this.totalHeight += row.height - this.heights[index]!
    this.heights[index] = row.height
    return row
  }
}
