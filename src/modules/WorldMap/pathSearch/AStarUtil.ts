import type { Point } from '#engine'

export interface GridCell {
  row: number
  col: number
  width?: number
  height?: number
  /** Absent or 0: free to walk on. Anything else is an obstacle. */
  type?: number
}

export type GridPlace = Pick<GridCell, 'row' | 'col'>

export interface GridMap {
  row: number
  col: number
  cellMap: readonly (readonly GridCell[])[]
  startCell: GridPlace
  endCell: GridPlace
}

interface SearchNode extends GridPlace {
  isFree: boolean
  /** Cost from the start, estimate to the end, and their sum. */
  g: number
  h: number
  f: number
  parent?: SearchNode
  isOpened: boolean
  isClosed: boolean
}

const STRAIGHT_STEPS = [
  [1, 0],
  [-1, 0],
  [0, -1],
  [0, 1],
] as const
const DIAGONAL_STEPS = [
  [1, -1],
  [1, 1],
  [-1, -1],
  [-1, 1],
] as const

/**
 * Looks for a way over a grid with A*. The estimate counts no diagonals, so a way is always found where there is one, but
 * it isn't always the shortest.
 */
class PathSearch {
  private nodes: SearchNode[][] = []
  private open: SearchNode[] = []
  private end: GridPlace | undefined

  /** The points from start to end, both included, with x as the column; empty if no way leads there. */
  findPath({ cellMap, startCell, endCell }: GridMap): Point[] {
    this.clear()
    this.end = endCell
    this.nodes = cellMap.map(cells => cells.map(toNode))
    const start = this.nodes[startCell.row]?.[startCell.col]
    if (!start) return []
    start.h = start.f = distance(start, endCell)
    start.isOpened = true
    this.open.push(start)
    for (let node = this.open.shift(); node; node = this.open.shift()) {
      node.isClosed = true
      if (distance(node, endCell) === 0) return pathTo(node)
      this.openNeighbours(node)
      this.open.sort((a, b) => a.f - b.f)
    }
    return []
  }

  clear(): void {
    this.nodes = []
    this.open = []
    this.end = undefined
  }

  private openNeighbours(node: SearchNode): void {
    for (const [down, right] of STRAIGHT_STEPS) this.reach(this.freeNode(node.row + down, node.col + right), node, 1)
    for (const [down, right] of DIAGONAL_STEPS) {
      // a way never cuts the corner of an obstacle
      const hasRoom = this.freeNode(node.row + down, node.col) && this.freeNode(node.row, node.col + right)
      if (hasRoom) this.reach(this.freeNode(node.row + down, node.col + right), node, Math.SQRT2)
    }
  }

  private freeNode(row: number, col: number): SearchNode | undefined {
    const node = this.nodes[row]?.[col]
    return node?.isFree ? node : undefined
  }

  private reach(node: SearchNode | undefined, from: SearchNode, cost: number): void {
    if (!node || node.isClosed || !this.end) return
    const g = from.g + cost
    if (!node.parent || g < node.g) {
      if (!node.parent) node.h = distance(node, this.end)
      node.g = g
      node.f = g + node.h
      node.parent = from
    }
    if (!node.isOpened) {
      node.isOpened = true
      this.open.push(node)
    }
  }
}

export const AStarUtil = new PathSearch()

/** The search marks nodes of its own, so that the caller's cells stay as they are. */
const toNode = ({ row, col, type = 0 }: GridCell): SearchNode => ({
  row,
  col,
  isFree: type === 0,
  g: 0,
  h: 0,
  f: 0,
  isOpened: false,
  isClosed: false,
})

const distance = (from: GridPlace, to: GridPlace): number => Math.abs(from.row - to.row) + Math.abs(from.col - to.col)

function pathTo(end: SearchNode): Point[] {
  const path: Point[] = []
  for (let node: SearchNode | undefined = end; node; node = node.parent) path.push({ x: node.col, y: node.row })
  return path.reverse()
}
