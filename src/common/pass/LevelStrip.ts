import { clone, Label, type Node, ScrollView, Sprite } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'

/** From a level's marker to the end of its cell. */
const MARKER_INSET = 59

interface MarkerLook {
  color: string
  outline?: string
}

interface Options {
  /** Where the strip stands while the list is at its start. */
  restX: number
  reached: MarkerLook
  ahead: MarkerLook
}

/** The bar of levels behind the cells of a `<PassTrack>`: it moves along with them. */
export class LevelStrip {
  readonly #list: Node
  readonly #options: Options
  readonly #strip: Node
  #levels: readonly number[] = []

  constructor(list: Node, options: Options) {
    this.#list = list
    this.#options = options
    this.#strip = list.need('view/bg')
  }

  /** Width of a level's cell. */
  get #cell(): number {
    return this.#list.need('', UIScrollView).item?.width ?? 0
  }

  /** Where the strip stands now. */
  get x(): number {
    return this.#strip.x
  }

  /** From the strip's start to the marker of a cell. */
  markerX(index: number): number {
    return this.#cell * (index + 1) - MARKER_INSET
  }

  /** Gives each cell its marker. `cells` says how long the strip is. */
  setLevels(levels: readonly number[], cells = levels.length): void {
    this.#levels = levels
    this.#strip.width = this.#cell * cells
    this.#strip.need('imgBar').width = 0
    const holder = this.#strip.need('lvNode')
    holder.clear()
    for (const [index, level] of levels.entries()) {
      const marker = holder.add(clone(this.#strip.need('cloneLv')))
      marker.active = true
      marker.need('lvLbl', Label).text = level
      marker.place(this.markerX(index), 0)
    }
  }

  /** Lights the markers up to a level, and fills the bar so far. */
  show(level: number, fill: number): void {
    this.#strip.need('imgBar').width = fill
    for (const [index, marker] of this.#strip.need('lvNode').children.entries()) {
      const isReached = level >= (this.#levels[index] ?? Number.POSITIVE_INFINITY)
      const { color, outline } = isReached ? this.#options.reached : this.#options.ahead
      marker.need('', Sprite).src = `ui/warOrderActivity#dk_zhanling_xiaodengji${isReached ? 2 : 1}`
      const label = marker.need('lvLbl', Label)
      label.node.color = color
      label.outlined = outline !== undefined
      if (outline) label.outline = outline
    }
  }

  /** For every move of the list. */
  follow(): void {
    this.#strip.x = this.#options.restX - this.#list.need('', ScrollView).offset.x
  }

  /** The first of these rising places beyond the cells in view; `current` where none is left. */
  nextBeyondView(places: readonly number[], current: number): number {
    const last = this.#list.need('', UIScrollView)._endedItem?.index
    return (last === undefined ? undefined : places.find(place => place > last - 1)) ?? current
  }
}
