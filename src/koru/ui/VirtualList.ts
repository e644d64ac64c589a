import { Component, clone, type Node, ScrollView } from '#engine'
import { showItem } from './cells.ts'

/**
 * A column whose cells may each have their own height: they set it while they draw their record, and the list remembers
 * it. Only the cells in view exist, copies of the content's first child, and none should get lower than that one. The
 * node carries a scroll view; cells are placed by their upper edge, below the content's anchor.
 */
export class VirtualList<T = unknown> extends Component {
  /** Anything but a column shows its first record only. */
  type: 'NONE' | 'VERTICAL' = 'NONE'
  spacingY = 2
  readonly #content = this.need('', ScrollView).content
  readonly #view = this.need('view')
  #item: Node | undefined
  #list: readonly T[] = []
  /** In display order; the first one shows the record at `#first`. */
  #cells: readonly Node[] = []
  #first = 0
  /** Heights that were seen, by index. */
  readonly #heights = new Map<number, number>()

  override onLoad(): void {
    this.#template()
  }

  override onEnable(): void {
    this.node.on('scrolling', this.#follow, this)
  }

  override onDisable(): void {
    this.node.off('scrolling', this.#follow, this)
  }

  override onDestroy(): void {
    this.#item?.destroy()
  }

  #template(): Node {
    const [first] = this.#content.children
    if (!this.#item && !first) throw new Error(`${this.node} has no cell to copy`)
    this.#item ??= clone(first!)
    return this.#item
  }

  /** Shows a list at once, where it is scrolled to. An empty one changes nothing. */
  setDataList(list: readonly T[]): void {
    if (!list.length) return
    this.#list = list
    const item = this.#template()
    const content = this.#content
    const count = this.type === 'VERTICAL' ? Math.ceil(this.#view.height / Math.max(1, item.height)) + 1 : 1
    while (content.children.length < count) content.add(clone(item))
    this.#cells = content.children.slice(0, count)
    this.#first = Math.max(0, Math.min(this.#first, list.length - count))
    this.flush()
  }

  /** Draws all cells anew. */
  flush(): void {
    if (!this.#cells.length) return
    let top = 0
    for (let i = 0; i < this.#first; i++) top += this.#room(i)
    this.#cells.forEach((cell, k) => {
      const index = this.#first + k
      cell.active = index < this.#list.length
      if (!cell.active) return
      showItem(cell, this.#list[index], index)
      this.#heights.set(index, cell.height)
      cell.place(0, -top)
      top += this.#room(index)
    })
    const all = this.#list.reduce<number>((sum, _, i) => sum + this.#room(i), -this.spacingY)
    this.#content.height = this.type === 'VERTICAL' ? all : 0
  }

  /** What a record takes up, with the gap below it. */
  #room(index: number): number {
    return (this.#heights.get(index) ?? this.#template().height) + this.spacingY
  }

  #follow(): void {
    if (this.type !== 'VERTICAL') return
    const { y, height } = this.#view.box
    const scrolled = this.#content.y - y - height
    const count = this.#cells.length
    let first = 0
    for (let end = this.#room(0); end < scrolled && first < this.#list.length - count; end += this.#room(first)) first++
    const moved = first - this.#first
    if (!moved) return
    this.#first = first
    const turn = ((moved % count) + count) % count
    this.#cells = [...this.#cells.slice(turn), ...this.#cells.slice(0, turn)]
    // a cell that goes on to an earlier record may put back what it had unfolded
    if (moved < 0) for (const cell of this.#cells.slice(0, -moved)) restart(cell)
    this.flush()
  }
}

function restart(cell: Node): void {
  for (const component of cell.components) {
    if ('initNode' in component && typeof component.initNode === 'function') component.initNode()
  }
}
