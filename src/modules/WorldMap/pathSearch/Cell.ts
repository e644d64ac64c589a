import { Component, Sprite } from '#engine'
import type { GridCell } from './AStarUtil.ts'

const COLORS = { free: '#ffffff', obstacle: '#5b554c', end: '#c03a2b', path: '#7fb39a' } as const

/** A tile of the grid on which the path search can be tried. */
export class Cell extends Component {
  cell: GridCell = { row: 0, col: 0 }

  init(row: number, col: number, type: number): void {
    const { width, height } = this.node
    this.cell = { row, col, width, height, type }
    this.node.place(col * width, row * height)
    this.showAs(type ? 'obstacle' : 'free')
  }

  showAs(role: keyof typeof COLORS): void {
    this.need('', Sprite).node.color = COLORS[role]
  }
}
