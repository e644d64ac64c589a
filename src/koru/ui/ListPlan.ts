import type { Point } from '#engine'

/** How a list sets its cells. */
export interface ListShape {
  /** A single cell, a single row, a single column, or a grid. */
  type: 'NONE' | 'HORIZONTAL' | 'VERTICAL' | 'GRID'
  /** A grid fills rows and scrolls vertically, or fills columns and scrolls horizontally. */
  startAxis: 'HORIZONTAL' | 'VERTICAL'
  verticalDirection: 'TOP_TO_BOTTOM' | 'BOTTOM_TO_TOP'
  horizontalDirection: 'LEFT_TO_RIGHT' | 'RIGHT_TO_LEFT'
  paddingLeft: number
  paddingRight: number
  paddingTop: number
  paddingBottom: number
  spacingX: number
  spacingY: number
  /** Cells that do not fill the height stand in its middle. */
  isVerticalCenter: boolean
  isHorizontalCenter: boolean
}

export const usualShape: Readonly<ListShape> = {
  type: 'GRID',
  startAxis: 'HORIZONTAL',
  verticalDirection: 'TOP_TO_BOTTOM',
  horizontalDirection: 'LEFT_TO_RIGHT',
  paddingLeft: 0,
  paddingRight: 0,
  paddingTop: 0,
  paddingBottom: 0,
  spacingX: 20,
  spacingY: 20,
  isVerticalCenter: true,
  isHorizontalCenter: true,
}

interface Size {
  readonly width: number
  readonly height: number
}

/** One of the two directions of a list, measured from the edge at which index 0 stands. */
interface Axis {
  /** Length of the view. */
  readonly room: number
  readonly cell: number
  readonly gap: number
  /** Empty space before the first cell and after the last. */
  readonly before: number
  readonly after: number
  /** Which way the indices grow: 1 to the right or upwards. */
  readonly sign: 1 | -1
  readonly centred: boolean
}

/** Where the cells of a list stand: worked out from the index alone, so that its length costs nothing. */
export class ListPlan {
  /** It scrolls horizontally. */
  readonly sideways: boolean
  /** The axis that scrolls and the other one. */
  readonly along: Axis
  readonly across: Axis
  /** Cells that share a line across the way: 1 but for grids. */
  readonly perLine: number
  readonly lines: number
  /** Length of the content on its way. */
  readonly length: number
  readonly #type: ListShape['type']
  readonly #count: number

  constructor(shape: ListShape, view: Size, cell: Size, count: number) {
    const { type } = shape
    const grid = type === 'GRID'
    this.#type = type
    this.#count = count
    this.sideways = grid ? shape.startAxis === 'VERTICAL' : type === 'HORIZONTAL'
    const axes = [horizontal(shape, view, cell), vertical(shape, view, cell)] as const
    this.along = axes[this.sideways ? 0 : 1]
    this.across = axes[this.sideways ? 1 : 0]
    const { room, gap, before, after } = this.across
    this.perLine = grid ? Math.max(1, Math.floor((room - before - after + gap) / pitch(this.across))) : 1
    this.lines = Math.ceil(count / this.perLine)
    const filled = this.along.before + this.along.after + span(this.along, this.lines)
    this.length = type === 'NONE' ? this.along.room : Math.max(filled, this.along.room)
  }

  /** Cells that have to exist: those that fit into the view and some spare lines. */
  cells(spareLines: number): number {
    if (this.#type === 'NONE') return Math.min(1, this.#count)
    const inView = Math.ceil((this.along.room + this.along.gap) / pitch(this.along))
    return Math.min(this.#count, this.perLine * (inView + spareLines))
  }

  /** Distance of a cell's middle from the content's start. */
  distance(index: number): number {
    const { along } = this
    const at = middle(along, Math.floor(index / this.perLine))
    const free = along.room - span(along, this.lines) - (this.#type === 'GRID' ? along.before + along.after : 0)
    return along.centred && free > 0 ? at + shift(along, this.lines) : at
  }

  /** Place of a cell's middle in the content. */
  place(index: number): Point {
    if (this.#type === 'NONE') return { x: 0, y: 0 }
    const along = this.distance(index) * this.along.sign
    const across = this.#type === 'GRID' ? this.#aside(index % this.perLine) * this.across.sign : 0
    return this.sideways ? { x: along, y: across } : { x: across, y: along }
  }

  /** The content's anchor lies in the middle of its lines. */
  #aside(column: number): number {
    const { across } = this
    const used = Math.min(this.perLine, this.#count)
    const at = middle(across, column) - across.room / 2
    const free = across.room - span(across, used) - across.before - across.after
    return across.centred && free > 0 ? at + shift(across, used) : at
  }

  /** Whether a cell is in view, together with the gap to its left or below it, once the content has moved so far. */
  shows(index: number, scrolled: number): boolean {
    const { cell, gap, sign, room } = this.along
    const at = this.distance(index) - scrolled
    return at + cell / 2 + (sign < 0 ? gap : 0) >= 0 && at - cell / 2 - (sign > 0 ? gap : 0) <= room
  }

  /** The index that is then in the middle of the view. */
  central(scrolled: number): number {
    const line = Math.floor((scrolled + this.along.room / 2 - this.along.before) / pitch(this.along))
    return line * this.perLine + Math.floor(this.perLine / 2)
  }
}

function horizontal(shape: ListShape, view: Size, cell: Size): Axis {
  const forth = shape.horizontalDirection === 'LEFT_TO_RIGHT'
  const pads = [shape.paddingLeft, shape.paddingRight] as const
  const [before, after] = forth ? pads : [pads[1], pads[0]]
  return {
    room: view.width,
    cell: cell.width,
    gap: shape.spacingX,
    before,
    after,
    sign: forth ? 1 : -1,
    centred: shape.isHorizontalCenter,
  }
}

function vertical(shape: ListShape, view: Size, cell: Size): Axis {
  const forth = shape.verticalDirection === 'BOTTOM_TO_TOP'
  const pads = [shape.paddingBottom, shape.paddingTop] as const
  const [before, after] = forth ? pads : [pads[1], pads[0]]
  return {
    room: view.height,
    cell: cell.height,
    gap: shape.spacingY,
    before,
    after,
    sign: forth ? 1 : -1,
    centred: shape.isVerticalCenter,
  }
}

/** From one cell to the next. Cells may overlap, but not all lie on one spot. */
const pitch = ({ cell, gap }: Axis): number => Math.max(1, cell + gap)

const span = (axis: Axis, cells: number): number => cells * (axis.cell + axis.gap) - axis.gap

const middle = (axis: Axis, cell: number): number => axis.before + axis.cell * (cell + 0.5) + axis.gap * cell

/** From behind the padding to the middle of the room. */
const shift = (axis: Axis, cells: number): number => (axis.room - span(axis, cells)) / 2 - axis.before
