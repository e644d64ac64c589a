interface Span {
  x: number
  width: number
}

/** A row of places, side by side. */
interface Shelf {
  y: number
  height: number
  /** What is free of it, from left to right. */
  free: Span[]
}

/** Heights are rounded up to this, so that a place fits the next one of about its size. */
const STEP = 8

/** Hands out places on a square of pixels and takes them back. */
export class Shelves {
  readonly #size: number
  /** From top to bottom, without gaps. */
  readonly #shelves: Shelf[]
  /** Places in use. */
  used = 0

  constructor(size: number) {
    this.#size = size
    this.#shelves = [{ y: 0, height: size, free: [{ x: 0, width: size }] }]
  }

  take(width: number, height: number): { x: number; y: number } | undefined {
    const tall = Math.ceil(height / STEP) * STEP
    const fits = (shelf: Shelf) => shelf.height >= tall && shelf.free.some(span => span.width >= width)
    // a begun shelf that wastes little, then a new one, then any
    const shelf =
      this.#shelves.find(s => !this.#empty(s) && s.height <= tall * 1.3 && fits(s)) ??
      this.#begin(tall) ??
      this.#shelves.find(fits)
    const span = shelf?.free.find(one => one.width >= width)
    if (!shelf || !span) return undefined
    const { x } = span
    span.x += width
    span.width -= width
    if (!span.width) shelf.free.splice(shelf.free.indexOf(span), 1)
    this.used++
    return { x, y: shelf.y }
  }

  give(x: number, y: number, width: number): void {
    const at = this.#shelves.findIndex(shelf => shelf.y === y)
    const shelf = this.#shelves[at]
    if (!shelf) return
    this.used--
    const next = shelf.free.findIndex(span => span.x > x)
    shelf.free.splice(next < 0 ? shelf.free.length : next, 0, { x, width })
    shelf.free = shelf.free.reduce<Span[]>((joined, span) => {
      const last = joined.at(-1)
      if (last && last.x + last.width === span.x) last.width += span.width
      else joined.push(span)
      return joined
    }, [])
    this.#join(at)
    this.#join(at - 1)
  }

  #empty(shelf: Shelf): boolean {
    return shelf.free[0]?.width === this.#size
  }

  /** Cuts a shelf of this height off an empty one. */
  #begin(height: number): Shelf | undefined {
    const at = this.#shelves.findIndex(shelf => this.#empty(shelf) && shelf.height >= height)
    const shelf = this.#shelves[at]
    if (!shelf) return undefined
    const rest = shelf.height - height
    if (rest)
      this.#shelves.splice(at + 1, 0, { y: shelf.y + height, height: rest, free: [{ x: 0, width: this.#size }] })
    shelf.height = height
    return shelf
  }

  /** An empty shelf and an empty one below it become one. */
  #join(at: number): void {
    const shelf = this.#shelves[at]
    const below = this.#shelves[at + 1]
    if (!shelf || !below || !this.#empty(shelf) || !this.#empty(below)) return
    shelf.height += below.height
    this.#shelves.splice(at + 1, 1)
  }
}
