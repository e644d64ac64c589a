/*
 * Lays out a board of tiles with random obstacles and runs the shared path search between two
 * tapped tiles. Each tap goes through one handler, which works out from the two remembered tiles
 * whether it sets the start, sets the end or clears the board. The search reads the tiles' own
 * cell records, and its answer is painted back onto the same tiles.
 */
import { Component } from '#engine'
import { flog } from '#koru/utils/flog.ts'
import { fillRows } from '#utils/fillRows.ts'
import { AStarUtil } from './AStarUtil.ts'
import { Cell } from './Cell.ts'

const OBSTACLE_CHANCE = 0.1

/** A board on which the path search can be tried: tap a start, then an end, then once more to begin anew. */
export class Grid extends Component {
  row = 12
  col = 20
  private cells: Cell[][] = []
  private startTile: Cell | undefined
  private endTile: Cell | undefined

  override onLoad(): void {
    const places = Array.from({ length: this.row * this.col }, (_, index) => index)
    const tiles: Cell[] = []
    fillRows(this.node, places, (node, index) => {
      const tile = node.need('', Cell)
      // Index 45 with 20 columns becomes row 2, column 5.
      tile.init(Math.floor(index / this.col), index % this.col, Math.random() < OBSTACLE_CHANCE ? 1 : 0)
      node.on('touchend', () => this.choose(tile), this)
      tiles.push(tile)
    })
    // Cuts the flat list back into rows, so that `cells[row][col]` is the tile whose cell has that
    // row and column; row 2 takes tiles 40 to 59.
    this.cells = Array.from({ length: this.row }, (_, row) => tiles.slice(row * this.col, (row + 1) * this.col))
  }

  private choose(tile: Cell): void {
    // Comes first, so a tap on an obstacle never clears the board either.
    if (tile.cell.type) {
      flog.log('障碍物不能设置为起点或终点')
    } else if (!this.startTile) {
      this.startTile = tile
      tile.showAs('end')
    } else if (!this.endTile) {
      this.endTile = tile
      this.showPath(this.startTile, tile)
    } else this.clear()
  }

  private showPath({ cell: startCell }: Cell, { cell: endCell }: Cell): void {
    const cellMap = this.cells.map(tiles => tiles.map(({ cell }) => cell))
    const path = AStarUtil.findPath({ row: this.row, col: this.col, cellMap, startCell, endCell })
    for (const { x, y } of path) this.cells[y]?.[x]?.showAs('path')
    // The path includes both ends and has just painted over them. Where no way was found, this is
    // also what first colours the end tile.
    for (const { row, col } of [startCell, endCell]) this.cells[row]?.[col]?.showAs('end')
  }

  private clear(): void {
    this.startTile = this.endTile = undefined
    AStarUtil.clear()
    for (const tile of this.cells.flat()) tile.showAs(tile.cell.type ? 'obstacle' : 'free')
  }
}
