import { Component } from '#engine'
import type { ById } from '#model/LoginSnapshot.ts'
import { type GridShape, GroupGrid } from './GroupGrid.ts'

const SHAPE: GridShape = { top: 10, itemLeft: 30, itemTop: 15, itemBottom: 15, spacingX: 26, spacingY: 30, groupGap: 0 }

/** A panel that lays out groups of cells under titles. It places the copies of its patterns, and doesn't fill them. */
export class CusLayout extends Component {
  readonly #grid = new GroupGrid(this, this.need('srollView/view/content'), SHAPE)
  #groups: readonly (readonly unknown[])[] = []

  constructor() {
    super()
    for (const path of ['black', 'pulic_btn_close']) this.need(path).on('touchend', () => this.hide())
  }

  get itemMaxCol(): number {
    return this.#grid.columns
  }

  get contentHeight(): number {
    return this.#grid.heightOf(this.#groups)
  }

  updateView(data: Readonly<ById<readonly unknown[]>>): void {
    this.#groups = Object.values(data)
    this.#grid.build(this.#groups)
    this.show()
  }

  show(): void {
    this.node.active = true
  }

  hide(): void {
    this.node.active = false
  }
}
