/*
 * Binds the cells for the sort key, the order and the worn box to the filter record, and fits the
 * popup's height to whether the box is shown.
 */
import { FilterPopup } from './FilterPopup.ts'

const HEIGHT = { WITH_BOX: 320, PLAIN: 270 }

export class HeroSoulSort extends FilterPopup {
  protected readonly event = 'HEROSOULSORT'

  protected bindOptions(): void {
    const { record, info } = this
    for (const cell of info.need('sheet/keys').children) {
      this.option(
        cell,
        () => record.sort === cell.name,
        () => Object.assign(record, { sort: cell.name }),
      )
    }
    for (const cell of info.need('sheet/orders').children) {
      const reverse = cell.name === 'low_high'
      const isChosen = () => record.reverse === reverse
      // Tapping the order already chosen answers false, so the list is not told.
      this.option(cell, isChosen, () => !isChosen() && Object.assign(record, { reverse }))
    }
    const box = info.need('sheet/worn')
    this.option(
      box,
      () => record.isUseHero,
      () => Object.assign(record, { isUseHero: !record.isUseHero }),
    )
    box.active = record.isShowUseChose
    // Set before the sheet is placed, which sits at half of it: 160 with the box and 135 without.
    info.height = box.active ? HEIGHT.WITH_BOX : HEIGHT.PLAIN
    info.need('sheet').y = info.height / 2
  }
}
