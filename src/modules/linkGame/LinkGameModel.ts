import type { WorldGameLayoutRow } from '#db/WorldGameLayoutDB.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { num } from '#utils/num.ts'

export type BoardPlace = [row: number, column: number]
/** The first tile, where the line turns, the second tile. */
export type BoardPath = BoardPlace[]

const EMPTY = 0
/** Every game takes its board from this row of `WorldGamesDB`. */
const LAYOUTS_ROW = 30001
const MAX_RESHUFFLES = 100
/** Up, down, left, right. */
const WAYS = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const

/** The rules of the link game: equal tiles go if a line with two turns at most joins them over empty cells. */
export class LinkGameModel {
  static _instance: LinkGameModel | undefined

  static get instance(): LinkGameModel {
    this._instance ??= new LinkGameModel()
    return this._instance
  }

  readonly row = 8
  readonly col = 12
  /** Tiles are of the types 1 to 5. */
  readonly typeCount = 5
  /** The type of each cell's tile, 0 for none. */
  gridMap: number[][] = []
  /** The cells that can have tiles in this game, row by row. */
  realMap: BoardPlace[] = []
  sumCount = 0
  curMapData: WorldGameLayoutRow | undefined

  /** Chooses a layout and deals a new board that has a pair to join. */
  createGridMap(): void {
    this.curMapData = DBMgr.row('WorldGameLayoutDB', this.randomIdByWeight())
    this.gridMap = Array.from({ length: this.row }, () => Array<number>(this.col).fill(EMPTY))
    this.realMap = placesIn(this.curMapData?.parameters ?? [])
    // a tile without a partner could never go
    if (this.realMap.length % 2) this.realMap.pop()
    this.sumCount = this.realMap.length
    const types = Array.from({ length: this.sumCount / 2 }, () => 1 + Math.floor(Math.random() * this.typeCount))
    const tiles = this.shuffleArray([...types, ...types])
    for (const [index, [row, column]] of this.realMap.entries()) this.put(row, column, tiles[index])
    this.reshuffleUntilPlayable()
  }

  randomIdByWeight(): number {
    const layouts = DBMgr.row('WorldGamesDB', LAYOUTS_ROW)?.layout ?? []
    let left = Math.random() * layouts.reduce((sum, [, weight]) => sum + num(weight), 0)
    const chosen = layouts.find(([, weight]) => {
      left -= num(weight)
      return left <= 0
    })
    return num((chosen ?? layouts[0])?.[0])
  }

  shuffleArray<T>(list: T[]): T[] {
    for (let last = list.length - 1; last > 0; last--) {
      const other = Math.floor(Math.random() * (last + 1))
      ;[list[last], list[other]] = [list[other]!, list[last]!]
    }
    return list
  }

  /** The line that joins two tiles, or an empty list. */
  isCanEliminate(row1: number, column1: number, row2: number, column2: number): BoardPath {
    const [first, second]: [BoardPlace, BoardPlace] = [
      [row1, column1],
      [row2, column2],
    ]
    const isSame = row1 === row2 && column1 === column2
    return isSame || this.typeAt(first) !== this.typeAt(second) ? [] : this.pathBetween(first, second)
  }

  private pathBetween(first: BoardPlace, second: BoardPlace): BoardPath {
    if (this.isStraight(first, second)) return [first, second]
    const corner = this.cornerBetween(first, second)
    if (corner) return [first, corner, second]
    for (const [down, right] of WAYS) {
      for (let place = step(first, down, right); this.isFree(place); place = step(place, down, right)) {
        const last = this.cornerBetween(place, second)
        if (last) return [first, place, last, second]
      }
    }
    return []
  }

  /** Where a line with one turn turns; it leaves the first place up or down if it can. */
  private cornerBetween(first: BoardPlace, second: BoardPlace): BoardPlace | undefined {
    const corners: BoardPlace[] = [
      [second[0], first[1]],
      [first[0], second[1]],
    ]
    return corners.find(
      corner => this.isFree(corner) && this.isStraight(first, corner) && this.isStraight(corner, second),
    )
  }

  /** Both are in one line, with nothing between them. */
  private isStraight([row1, column1]: BoardPlace, [row2, column2]: BoardPlace): boolean {
    if (row1 !== row2 && column1 !== column2) return false
    const [down, right] = [Math.sign(row2 - row1), Math.sign(column2 - column1)]
    const distance = Math.abs(row2 - row1) + Math.abs(column2 - column1)
    for (let steps = 1; steps < distance; steps++) {
      if (!this.isFree([row1 + down * steps, column1 + right * steps])) return false
    }
    return true
  }

  private typeAt([row, column]: BoardPlace): number | undefined {
    return this.gridMap[row]?.[column]
  }

  /** On the board and without a tile. */
  private isFree(place: BoardPlace): boolean {
    return (this.typeAt(place) ?? 1) <= EMPTY
  }

  private put(row: number, column: number, type = EMPTY): void {
    const line = this.gridMap[row]
    if (line) line[column] = type
  }

  private get tiles(): BoardPlace[] {
    return placesIn(this.gridMap)
  }

  /** No two tiles can be joined. */
  hasDeadlock(): boolean {
    return this.findPath().length === 0
  }

  /** The line between any two tiles that can be joined, or an empty list. */
  findPath(): BoardPath {
    const { tiles } = this
    for (const first of tiles) {
      for (const second of tiles) {
        const path = this.isCanEliminate(...first, ...second)
        if (path.length) return path
      }
    }
    return []
  }

  /** Moves the tiles that are left to any cells of the layout. */
  reFreshGridMap(): void {
    const { tiles } = this
    const types = tiles.map(place => this.typeAt(place))
    for (const [row, column] of tiles) this.put(row, column)
    const places = this.shuffleArray([...this.realMap])
    for (const [index, type] of types.entries()) {
      const [row, column] = places[index]!
      this.put(row, column, type)
    }
  }

  /** Answers how often it had to shuffle, or nothing if the board can't be played on. */
  reshuffleUntilPlayable(): number | undefined {
    for (let shuffles = 0; shuffles <= MAX_RESHUFFLES; shuffles++) {
      if (!this.hasDeadlock()) return shuffles
      this.reFreshGridMap()
    }
    return undefined
  }
}

/** The cells with a number above 0, row by row. */
function placesIn(cells: readonly (readonly number[])[]): BoardPlace[] {
  return cells.flatMap((line, row) =>
    line.map((_, column): BoardPlace => [row, column]).filter(([, column]) => num(line[column]) > EMPTY),
  )
}

const step = ([row, column]: BoardPlace, down: number, right: number): BoardPlace => [row + down, column + right]
