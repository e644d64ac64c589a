import { log } from '#engine'

/** A plane in cells that are free or taken, so that what is shown on it does not pile up on one spot. */
export class Grids {
  private static allgrids = new Map<string, Grids>()

  wid = 20
  hei = 20
  readonly #taken = new Set<string>()

  /** Files a new grid under a name that is still free. */
  static create(name: string, width: number, height: number): Grids | undefined {
    if (this.allgrids.has(name)) {
      log.warn('重复创建Grid', name)
      return undefined
    }
    const grid = new Grids()
    grid.wid = width
    grid.hei = height
    this.allgrids.set(name, grid)
    return grid
  }

  static get(name: string): Grids | undefined {
    return this.allgrids.get(name)
  }

  static deleteGrid(name: string): void {
    this.allgrids.delete(name)
  }

  static clearAll(): void {
    this.allgrids.clear()
  }

  #cell(x: number, y: number): string {
    return `${Math.floor(x / this.wid)}-${Math.floor(y / this.hei)}`
  }

  /** Whether the cell is taken; a free one is taken by that. */
  check(x: number, y: number): boolean {
    const taken = !this.canMove(x, y)
    this.occupy(x, y)
    return taken
  }

  /** Whether the cell is free. */
  canMove(x: number, y: number): boolean {
    return !this.#taken.has(this.#cell(x, y))
  }

  /** Moves from one cell to another, if that is free. */
  checkAndOccupy(x: number, y: number, oldX: number, oldY: number): boolean {
    if (this.#cell(x, y) === this.#cell(oldX, oldY)) return true
    if (!this.canMove(x, y)) return false
    this.remove(oldX, oldY)
    this.occupy(x, y)
    return true
  }

  occupy(x: number, y: number): void {
    this.#taken.add(this.#cell(x, y))
  }

  remove(x: number, y: number): void {
    this.#taken.delete(this.#cell(x, y))
  }

  clear(): void {
    this.#taken.clear()
  }
}
