/*
 * Binds the cells of the filter popup to a filter record, reading each option's value from its
 * node's name.
 */
import { int } from '#utils/num.ts'
import { FilterPopup } from './FilterPopup.ts'

/** The filter of the transmutation window. */
export class SoulFilter extends FilterPopup {
  protected readonly event = 'SOULFILTER'

  protected bindOptions(): void {
    const { record } = this
    for (const cell of this.section('qualities').children) {
      // The first character of the name is dropped, so a cell named q3 would give 3.
      const fQuality = int(cell.name.slice(1))
      this.option(
        cell,
        () => record.fQuality === fQuality,
        () => Object.assign(record, { fQuality }),
      )
    }
    this.severalOf(this.section('slots'), 'soulType', ({ name }) => [int(name.slice(1))])
    this.mainAttributes(this.section('mains'))
    // The cell named 1 also takes in a count of 0; the others match their own number.
    this.severalOf(this.section('counts'), 'initAttrNum', ({ name }) => (name === '1' ? [0, 1] : [int(name)]))
  }
}
