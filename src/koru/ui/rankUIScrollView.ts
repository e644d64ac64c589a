import { Component, clone, type Node, ScrollView } from '#engine'

const FEWEST_ROWS = 5

/**
 * A ranking: five rows, or as many as cover the view, however long it is. The owner draws and unfolds them. The node
 * carries a scroll view; a row is placed by its upper edge, wears its index as its z, and has what unfolds as its second
 * child.
 */
export class rankUIScrollView extends Component {
  /** Where the content stands at the head of the list. */
  startY = 120
  /** Gap between two rows. */
  spaceY = 2
  /** Height of a closed row, and what an open one has beyond it. */
  itemHeight = 65
  item2Height = 72
  /** Draws a record into a row. It also gets indices beyond the end of a short list, for free places. */
  updateRankListItem: ((row: Node, index: number) => void) | undefined
  /** Which rows are open. The owner keeps it, and empties it before each new list. */
  openList: Record<number, boolean | undefined> = {}

  readonly #scroll = this.need('', ScrollView)
  readonly #content = this.#scroll.content
  #item: Node | undefined
  #count = 0
  /** Place of each row. */
  #places: number[] = []
  /** Rows that are ready. */
  #ready = 0

  override start(): void {
    const first = this.#content.children[0]
    if (first) this.#item = clone(first)
    this.node.on('scrolling', this.updateItmePos, this)
  }

  override onDestroy(): void {
    this.#item?.destroy()
  }

  /** Shows a ranking from its head on; one row a frame gets ready. */
  set listData(list: readonly unknown[]) {
    this.#count = list.length
    this.#ready = 0
    this.#places = []
    this.initPosList()
    this.#scroll.stop()
    this.#content.y = this.startY
    this.#content.height = Math.max(0, this.#count * (this.itemHeight + this.spaceY) - this.spaceY)
    this.unschedule(this.#settle)
    this.schedule(this.#prepare)
  }

  /** Draws a newer state of the ranking, where it is scrolled to and as it is unfolded. */
  redraw(): void {
    for (const row of this.#content.children) if (row.active) this.#draw(row, row.z)
  }

  readonly #prepare = (): void => {
    const index = this.#ready++
    const row = this.#content.children[index] ?? (this.#item && this.#content.add(clone(this.#item)))
    const inView = Math.ceil(this.need('view').height / (this.itemHeight + this.spaceY))
    if (this.#ready >= Math.max(FEWEST_ROWS, inView + 1)) {
      this.unschedule(this.#prepare)
      this.scheduleOnce(this.#settle, 0.1)
    }
    if (!row) return
    row.active = true
    row.y = -index * (this.itemHeight + this.spaceY)
    this.#draw(row, index)
  }

  readonly #settle = (): void => this.updateItmePos()

  #draw(row: Node, index: number): void {
    row.z = index
    this.updateRankListItem?.(row, index)
  }

  /** Without an index, works out the places of all rows; with one, moves those below a row that opens or closes. */
  initPosList(index?: number, expand = false): void {
    if (index === undefined) {
      if (this.#places.length) return
      this.#places = Array.from({ length: this.#count }, (_, i) => -i * (this.itemHeight + this.spaceY))
      return
    }
    const more = expand ? this.item2Height : -this.item2Height
    this.#places = this.#places.map((y, i) => (i > index ? y - more : y))
    this.#content.height += more
  }

  /** Puts every row to the place of its index. */
  setItmePos(): void {
    for (const row of this.#content.children) row.y = this.#places[row.z] ?? row.y
  }

  /** Brings the rows to where the content is scrolled to. */
  updateItmePos(): void {
    const rows = this.#content.children
    const scrolled = Math.max(0, this.#content.y - this.startY)
    const first = Math.max(
      0,
      this.#places.findLastIndex(y => y + scrolled > 0),
    )
    const wanted = Array.from(rows, (_, i) => first + i)
    const stay = new Map(rows.toReversed().map(row => [row.z, row]))
    const free = rows.filter(row => !wanted.includes(row.z) || stay.get(row.z) !== row)
    for (const index of wanted) {
      const row = stay.get(index) ?? free.pop()
      if (row) this.#show(row, index)
    }
  }

  #show(row: Node, index: number): void {
    row.active = index < this.#count
    if (!row.active) return
    row.y = this.#places[index]!
    const details = row.children[1]
    if (details) details.active = this.openList[index] === true
    if (row.z !== index) this.#draw(row, index)
  }
}
