import { Component, clone, Label, Mask, Node, type Point, ScrollView, stage } from '#engine'
import { showItem } from './cells.ts'
import { ListPlan, type ListShape, usualShape } from './ListPlan.ts'

/** Settings that put the list back to its start when they change; the others leave it where it is. */
const turns: readonly string[] = ['type', 'startAxis', 'verticalDirection', 'horizontalDirection']

const clamp = (value: number, low: number, high: number): number => Math.max(low, Math.min(high, value))

/**
 * A list of any length of which only the cells in view exist, and a few more: copies of the content's first child. The
 * node carries a scroll view as well. Cells draw their record in `showItem`, see `ListCell`.
 */
export class UIScrollView<T = unknown> extends Component implements ListShape {
  declare type: ListShape['type']
  declare startAxis: ListShape['startAxis']
  declare verticalDirection: ListShape['verticalDirection']
  declare horizontalDirection: ListShape['horizontalDirection']
  declare paddingLeft: number
  declare paddingRight: number
  declare paddingTop: number
  declare paddingBottom: number
  declare spacingX: number
  declare spacingY: number
  declare isVerticalCenter: boolean
  declare isHorizontalCenter: boolean
  /** Spare lines of cells beyond those that fit into the view. */
  MC = 2

  readonly #shape: ListShape = { ...usualShape }
  readonly #scroll = this.need('', ScrollView)
  #item: Node | undefined
  #plan!: ListPlan
  #list: readonly T[] | undefined
  /** What is bound in the next frame, and the index to go to then. */
  #next: { readonly list: readonly T[] | undefined; goal?: number } | undefined
  /** In the order in which they were made. The list shows them as a ring that begins with the one at `#head`. */
  #cells: readonly Node[] = []
  #head = 0
  /** The index that the ring begins with. */
  #first = 0
  /** How far the content was scrolled when it last moved, and whether that was towards index 0. */
  #before = 0
  #back = false

  static {
    for (const key of Object.keys(usualShape) as (keyof ListShape)[]) {
      Object.defineProperty(UIScrollView.prototype, key, {
        get(this: UIScrollView) {
          return this.#shape[key]
        },
        set(this: UIScrollView, value: unknown) {
          const changes = value !== this.#shape[key]
          Object.assign(this.#shape, { [key]: value })
          if (!turns.includes(key)) this.updateContentItem()
          else if (changes) this.updateView()
        },
      })
    }
  }

  /** The cell that all others are copies of. Another size of it resizes them too. */
  get item(): Node | undefined {
    return this.#item
  }

  get content(): Node {
    return this.#scroll.content
  }

  get dataList(): readonly T[] | undefined {
    return this.#list
  }

  /** The last cell that exists, and its index. */
  get _endedItem(): { readonly index: number; readonly item: Node } | undefined {
    const last = this.#cells.length - 1
    const item = this.#cells[(this.#head + last) % this.#cells.length]
    return item && { index: this.#first + last, item }
  }

  get length(): number {
    return this.#list?.length ?? this.content.children.length
  }

  override onLoad(): void {
    const { node, content } = this
    this.#item = clone(content.children[0] ?? content.add(plainItem()))
    const view = this.find('view') ?? node.add(new Node('view'))
    if (!view.get(Mask)) view.use(Mask)
    if (content.parent !== view) view.add(content)
    node.on('size', this.updateView, this)
    node.on('anchor', this.updateView, this)
    node.on('scrolling', this.#follow, this)
    this.#item.on('size', this.#resizeCells, this)
    this.updateView()
  }

  override onDestroy(): void {
    this.#item?.destroy()
  }

  #resizeCells(): void {
    this.updateView()
    for (const cell of this.content.children) cell.resize(this.#item!.width, this.#item!.height)
  }

  // --- data

  /** Shows a list from the next frame on. The place that is scrolled to stays. */
  setDataList(list: readonly T[] | undefined): void {
    this.#next = { list }
    this.scheduleOnce(this.#bind)
  }

  readonly #bind = (): void => {
    const next = this.#next
    if (!next) return
    this.#next = undefined
    this.#list = next.list ?? []
    this.#measure()
    this.#build()
    if (next.goal !== undefined) this.moveTo(next.goal)
  }

  /** Draws the cells anew after the records changed in place. */
  flush(): void {
    if (!this.#cells.length) return
    this.#measure()
    this.#build()
  }

  // --- places

  /** Brings a cell to the middle of the view, at once. A list that is still to be bound goes there when it is. */
  moveTo(index: number): void {
    if (this.#next) this.#next.goal = index
    if (this.#next || !this.#cells.length || this.type === 'NONE') return
    this.#scroll.stop()
    const plan = this.#plan
    const to = clamp(Math.floor(index), 0, this.length - 1)
    const start = this.#start
    const way = clamp(plan.distance(to) - plan.along.room / 2, 0, plan.length - plan.along.room) * plan.along.sign
    this.content.place(start.x - (plan.sideways ? way : 0), start.y - (plan.sideways ? 0 : way))
    this.#before = this.#scrolled
    this.#show(this.#around(to))
  }

  /** Where a list begins. One that the player has already had before him stays where he has scrolled to. */
  beginAt(index: number): void {
    if (!this.#list?.length) this.moveTo(index)
  }

  /** Back to the start, unless the first cell is still there. */
  moveToBigen(): void {
    if (this.node.active && this.#cells.length && this.#first !== 0) this.moveTo(0)
  }

  /** Lays everything out anew, from the start. */
  updateView(): void {
    if (!this.#item) return
    this.#measure()
    this.#place()
    if (this.#list?.length) this.#build()
  }

  /** Follows other gaps and paddings, and stays where it is. */
  updateContentItem(): void {
    if (!this.#item) return
    this.#measure()
    for (const k of this.#cells.keys()) this.#put(k)
    this.#update()
  }

  /** Works out the places of the cells and the size of the content. An empty list leaves that as it was. */
  #measure(): void {
    const { width, height } = this.#item!
    const cell = { width: Math.max(1, width), height: Math.max(1, height) }
    this.#plan = new ListPlan(this.#shape, this.#room, cell, this.length)
    const { sideways, length, across } = this.#plan
    if (this.length) this.content.resize(sideways ? length : across.room, sideways ? across.room : length)
  }

  get #room(): { width: number; height: number } {
    const { width, height } = this.node
    return { width: width > 0 ? width : stage.width, height: height > 0 ? height : stage.height }
  }

  /** Where the content's anchor stands at the start. */
  get #start(): Point {
    const { node, content } = this
    const { width, height } = this.#room
    return { x: width * (content.anchorX - node.anchorX), y: height * (content.anchorY - node.anchorY) }
  }

  /** How far the content has moved from its start. */
  get #scrolled(): number {
    const { sideways, along } = this.#plan
    const { content } = this
    return (sideways ? this.#start.x - content.x : this.#start.y - content.y) * along.sign
  }

  /** The view covers the node; the content begins at the edge where index 0 stands. */
  #place(): void {
    const { node, content } = this
    const { sideways, along } = this.#plan
    const { width, height } = this.#room
    const still = this.type === 'NONE'
    this.#scroll.horizontal = !still && sideways
    this.#scroll.vertical = !still && !sideways
    const view = this.need('view')
    view.anchor(node.anchorX, node.anchorY)
    view.resize(width, height)
    view.place(0, 0)
    const edge = along.sign > 0 ? 0 : 1
    if (still) content.anchor(node.anchorX, node.anchorY)
    else content.anchor(sideways ? edge : 0.5, sideways ? 0.5 : edge)
    const { x, y } = this.#start
    content.place(x, y)
    this.#before = 0
    this.#back = false
  }

  // --- cells

  /** Makes as many cells as are needed and shows the part of the list that is scrolled to. */
  #build(): void {
    const { content } = this
    const count = this.#plan.cells(this.MC)
    const isRefresh = this.#cells.length === count
    for (const spare of content.children.slice(count)) spare.destroy()
    while (content.children.length < count) content.add(clone(this.#item!))
    this.#cells = content.children
    for (const cell of this.#cells) {
      cell.active = true
      cell.anchor(0.5, 0.5)
    }
    if (!isRefresh) {
      this.#show(this.#around(this.#plan.central(this.#scrolled)))
      return
    }
    // each cell keeps its index, and with it what the player is doing there
    this.#first = Math.min(this.#first, this.length - this.#cells.length)
    this.#draw()
    this.#update()
  }

  /** Has the cells begin at an index. */
  #show(first: number): void {
    this.#head = 0
    this.#first = first
    this.#draw()
    this.#cover()
  }

  #draw(): void {
    for (const k of this.#cells.keys()) this.#fill(k)
  }

  /** Places the cell with the k-th index of the ring. */
  #put(k: number): Node {
    const cell = this.#cells[(this.#head + k) % this.#cells.length]!
    const { x, y } = this.#plan.place(this.#first + k)
    cell.place(x, y)
    return cell
  }

  #fill(k: number): void {
    const cell = this.#put(k)
    const index = this.#first + k
    if (index < this.length) showItem(cell, this.#list![index], index)
  }

  #follow(): void {
    const scrolled = this.#scrolled
    if (scrolled !== this.#before) this.#back = scrolled < this.#before
    this.#before = scrolled
    this.#update()
  }

  /** Brings the cells to where the content is scrolled to. */
  #update(): void {
    if (!this.#cells.length) return
    const scrolled = this.#scrolled
    if (this.#cells.some((_, k) => this.#plan.shows(this.#first + k, scrolled))) {
      this.#cover(this.#back ? 'back' : 'on')
      return
    }
    // a long way in one frame: all of them at once
    const first = this.#around(this.#plan.central(scrolled))
    if (first !== this.#first) this.#show(first)
  }

  /** The index to begin with so that this one is in the middle of the cells. */
  #around(index: number): number {
    const count = this.#cells.length
    return clamp(index - Math.floor((count - 1) / 2), 0, this.length - count)
  }

  /**
   * Moves cells that have left the view to the other end: all of them the way that the list goes, against it only where
   * a cell is missing in the view.
   */
  #cover(way?: 'on' | 'back'): void {
    const scrolled = this.#scrolled
    const shows = (index: number) => this.#plan.shows(index, scrolled)
    const count = this.#cells.length
    const behind = () => this.#first + count
    while (behind() < this.length && !shows(this.#first) && (way === 'on' || shows(behind()))) {
      this.#head = (this.#head + 1) % count
      this.#first++
      this.#fill(count - 1)
    }
    while (this.#first > 0 && !shows(behind() - 1) && (way === 'back' || shows(this.#first - 1))) {
      this.#head = (this.#head + count - 1) % count
      this.#first--
      this.#fill(0)
    }
  }
}

function plainItem(): Node {
  const item = new Node('item')
  item.resize(100, 100)
  item.use(Label, { text: '0', fit: 'shrink' })
  return item
}
