import { ItemView } from '#common/ItemView.ts'
import { Component, clone, type Node, ScrollView, Sprite } from '#engine'
import { RedMgr } from '#managers/RedMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { BagPage, type Item, ownedCount } from './items.ts'

/** An item, or one soul of that item. */
export interface BagEntry {
  item: Item
  soul?: SoulRecord
}

const COLUMNS = 6
const COLUMN_WIDTH = 100
const ROW_HEIGHT = 102
const FIRST_CELL = { x: -257, y: -48 }
const MIN_ROWS = 6
const POOL_SIZE = 42
/** Seconds between two rows while the cells are built. */
const BUILD_STEP = 0.01
export const CONTENT_TOP = 267
/** From where the rows that have scrolled out of view are counted, on all tabs but the souls'. */
const ITEM_ROWS_TOP = 278.5

/** The bag's cells: one pool of them, however many entries there are, which follows the rows in view. */
export class BagGrid extends Component {
  onSelect = (_index: number): void => {}
  private readonly scroll = this.need('', ScrollView)
  private readonly emptySlot = this.need('bagkong')
  private readonly cells: Node[] = []
  /** For each cell the index that it shows. */
  private shownIndexes: number[] = []
  private entries: readonly BagEntry[] = []
  private slotCount = 0
  private selected = 0
  private buildRow: (() => void) | undefined

  override onLoad(): void {
    this.node.on('scrolling', this.followScroll, this)
  }

  /** Starts at the top again. The cells are filled a row at a time, so that no frame stalls; then `built` is called. */
  showEntries(entries: readonly BagEntry[], built: () => void): void {
    this.takeEntries(entries)
    this.scroll.stop()
    this.scroll.content.y = CONTENT_TOP
    if (this.buildRow) this.unschedule(this.buildRow)
    this.buildFrom(0, built)
  }

  /** The same where the list stands now, as far as it is still that long. */
  updateEntries(entries: readonly BagEntry[]): void {
    const { content } = this.scroll
    this.takeEntries(entries)
    content.y = Math.min(content.y, CONTENT_TOP + Math.max(0, content.height - this.node.height))
    for (let index = 0; index < this.cells.length; index++) this.showCell(index)
    this.followScroll()
  }

  private takeEntries(entries: readonly BagEntry[]): void {
    const rows = Math.max(MIN_ROWS, Math.ceil(entries.length / COLUMNS))
    this.entries = entries
    this.slotCount = Math.max(POOL_SIZE, rows * COLUMNS)
    this.shownIndexes = []
    this.scroll.content.height = rows * ROW_HEIGHT
  }

  private buildFrom(first: number, built: () => void): void {
    for (let index = first; index < first + COLUMNS; index++) this.showCell(index)
    this.buildRow = first + COLUMNS < POOL_SIZE ? () => this.buildFrom(first + COLUMNS, built) : undefined
    if (this.buildRow) {
      this.scheduleOnce(this.buildRow, BUILD_STEP)
      return
    }
    // the player may have scrolled meanwhile
    this.followScroll()
    built()
  }

  private followScroll(): void {
    if (this.buildRow) return
    const top = this.entries[0]?.soul ? CONTENT_TOP : ITEM_ROWS_TOP
    const first = COLUMNS * Math.floor(Math.max(0, this.scroll.content.y - top) / ROW_HEIGHT)
    for (let index = first; index < Math.min(first + POOL_SIZE, this.slotCount); index++) {
      if (this.shownIndexes[index % POOL_SIZE] !== index) this.showCell(index)
    }
  }

  select(index: number): void {
    this.selected = index
    for (const [place, cell] of this.cells.entries()) ItemView.in(cell).selected = this.shownIndexes[place] === index
  }

  /** Draws an entry anew, if it is in view. */
  refresh(index: number): void {
    if (this.shownIndexes[index % POOL_SIZE] === index) this.showCell(index)
  }

  private showCell(index: number): void {
    const place = index % POOL_SIZE
    const cell = this.cells[place] ?? this.addCell(place)
    const view = ItemView.in(cell)
    const entry = this.entries[index]
    this.shownIndexes[place] = index
    cell.place(FIRST_CELL.x + COLUMN_WIDTH * (index % COLUMNS), FIRST_CELL.y - ROW_HEIGHT * Math.floor(index / COLUMNS))
    cell.need('', Sprite).enabled = !entry
    view.active = entry !== undefined
    if (!entry) return
    const { item, soul } = entry
    view.id = item.id
    view.num = soul ? 0 : ownedCount(item)
    view.realId = soul?.id
    view.red = (item.bagType === BagPage.ITEMS || item.bagType === BagPage.CREATURES) && RedMgr.itemRed(item)
    view.selected = index === this.selected
  }

  private addCell(place: number): Node {
    const cell = this.scroll.content.add(clone(this.emptySlot))
    const view = ItemView.in(cell)
    cell.active = true
    view.showtip = false
    view.on('touchend', () => this.onSelect(this.shownIndexes[place] ?? 0))
    this.cells[place] = cell
    return cell
  }
}
