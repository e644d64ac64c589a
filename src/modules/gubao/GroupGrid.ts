import { type Component, clone, type Node } from '#engine'
import { afterGameTime } from './timers.ts'

export interface GridShape {
  /** Above the first title. */
  top: number
  /** Around the cells of a group. */
  itemLeft: number
  itemTop: number
  itemBottom: number
  spacingX: number
  spacingY: number
  /** More room below each group. */
  groupGap: number
}

export interface GridCallbacks<T> {
  title?(node: Node, group: number): void
  cell?(node: Node, entry: T): void
  done?(): void
}

const CELLS_PER_BATCH = 5
const BATCH_SECONDS = 0.03

/** Fills a scroll view's content with titled grids, a few cells at a time so that a long list stalls no frame. */
export class GroupGrid {
  readonly #owner: Component
  readonly #content: Node
  readonly #shape: GridShape
  readonly #title: Node
  readonly #cell: Node
  /** A later build ends the one that is under way. */
  #builds = 0

  /** The content's children "title" and "item" are the patterns. They move to the owner, and end with it. */
  constructor(owner: Component, content: Node, shape: GridShape) {
    this.#owner = owner
    this.#content = content
    this.#shape = shape
    this.#title = owner.node.add(content.need('title'))
    this.#cell = owner.node.add(content.need('item'))
    this.#title.active = this.#cell.active = false
  }

  get columns(): number {
    const { itemLeft, itemBottom, spacingX } = this.#shape
    return Math.floor((this.#content.width - itemLeft - itemBottom + spacingX) / (this.#cell.width + spacingX))
  }

  /** Of these groups with their titles, and the margin above them. */
  heightOf(groups: readonly (readonly unknown[])[]): number {
    const { top, itemTop, itemBottom, spacingY, groupGap } = this.#shape
    const rows = groups.reduce((sum, { length }) => sum + Math.ceil(length / this.columns), 0)
    const margins = this.#title.height + itemTop + itemBottom + groupGap
    return top + rows * (this.#cell.height + spacingY) + groups.length * margins
  }

  /** An empty group gets no title, but keeps its room. */
  build<T>(groups: readonly (readonly T[])[], callbacks: GridCallbacks<T> = {}): void {
    this.#content.clear()
    this.#content.height = this.heightOf(groups)
    const build = ++this.#builds
    const batches = this.#batches(groups, callbacks)
    const goOn = () => {
      if (build !== this.#builds) return
      if (batches.next().done) callbacks.done?.()
      else afterGameTime(this.#owner, BATCH_SECONDS, goOn)
    }
    goOn()
  }

  /** Pauses after each full batch within a group. */
  *#batches<T>(groups: readonly (readonly T[])[], callbacks: GridCallbacks<T>): Generator<void> {
    const { itemLeft, itemTop, spacingX, spacingY } = this.#shape
    const { width, height } = this.#cell
    const left = -this.#content.width * this.#content.anchorX + itemLeft + width / 2
    for (const [group, entries] of groups.entries()) {
      if (!entries.length) continue
      const above = this.heightOf(groups.slice(0, group))
      const title = this.#add(this.#title, 0, -(above + this.#title.height / 2))
      callbacks.title?.(title, group)
      const top = -(above + this.#title.height) - itemTop - height / 2
      for (const [index, entry] of entries.entries()) {
        if (index > 0 && index % CELLS_PER_BATCH === 0) yield
        const [row, column] = [Math.floor(index / this.columns), index % this.columns]
        const cell = this.#add(this.#cell, left + column * (width + spacingX), top - row * (height + spacingY))
        callbacks.cell?.(cell, entry)
      }
    }
  }

  #add(pattern: Node, x: number, y: number): Node {
    const node = this.#content.add(clone(pattern))
    node.active = true
    node.place(x, y)
    return node
  }
}
