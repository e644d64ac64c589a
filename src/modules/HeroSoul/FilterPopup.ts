import type { Node } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import type { FilterEvent } from './listControls.ts'
import { newFilter } from './lists.ts'

/** Seconds until the panel takes its place and pops in. */
const PLACING_DELAY = 0.01
const ALL = 'all'

type ListKey = 'suite' | 'initAttrNum' | 'soulType'

/** A popup that changes the filter record of a list of souls in place, and tells the list after every tap. */
export abstract class FilterPopup extends UIBase {
  protected abstract readonly event: FilterEvent
  protected readonly info = this.need('info')
  protected record = newFilter()
  readonly #marks: [mark: Node, isChosen: () => boolean][] = []

  /** Makes the options for the record. */
  protected abstract bindOptions(): void

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.openOn(this.event, record => {
      this.record = record
      this.bindOptions()
      this.#showMarks()
      this.info.opacity = 0
      this.scheduleOnce(() => this.#place(), PLACING_DELAY)
    })
  }

  #place(): void {
    const { wpos } = this.record
    if (wpos) this.info.x = this.node.toLocal(wpos).x + this.info.width / 2
    this.popup2(this.info)
  }

  #showMarks(): void {
    for (const [mark, isChosen] of this.#marks) mark.active = isChosen()
  }

  /** The options of a `<Section>`. */
  protected section(name: string): Node {
    return this.info.need(`${name}/options`)
  }

  /** A tap on the cell changes the record, unless `change` answers false. */
  protected onChoice(cell: Node, change: () => unknown): void {
    this.tap(cell, () => {
      if (change() === false) return
      this.#showMarks()
      this.record.cb?.(this.record)
    })
  }

  protected option(cell: Node, isChosen: () => boolean, choose: () => unknown): void {
    this.#marks.push([cell.need('choosed'), isChosen])
    this.onChoice(cell, choose)
  }

  /** The cell "all" of a section empties a list; the others are answered. */
  protected besideAll(section: Node, key: ListKey | 'subAttrList'): Node[] {
    this.option(
      section.need(ALL),
      () => !this.record[key].length,
      () => this.record[key].splice(0),
    )
    return section.children.filter(({ name }) => name !== ALL)
  }

  /** A section of which several cells may be chosen, each for one value or more. */
  protected severalOf(section: Node, key: ListKey, valuesOf: (cell: Node) => number[]): void {
    for (const cell of this.besideAll(section, key)) {
      const values = valuesOf(cell)
      const isChosen = () => values.some(value => this.record[key].includes(value))
      this.option(cell, isChosen, () => {
        const others = this.record[key].filter(value => !values.includes(value))
        this.record[key] = isChosen() ? others : [...others, ...values]
      })
    }
  }

  /** A section whose cells are named by the main attributes. */
  protected mainAttributes(section: Node): void {
    for (const cell of section.children) {
      const key = cell.name === ALL ? null : cell.name
      this.option(
        cell,
        () => this.record.mainAttr === key,
        () => Object.assign(this.record, { mainAttr: key }),
      )
    }
  }
}
