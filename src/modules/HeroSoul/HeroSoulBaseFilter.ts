/*
 * Makes a cell for each suite with the number of owned souls in it, and leaves choosing and
 * marking to FilterPopup. The cells' names carry the values: the suite id is written there as text
 * and turned back into a number when the section is bound.
 */
import { Label, Sprite } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { FilterPopup } from './FilterPopup.ts'
import { allSouls } from './owned.ts'
import { suiteOf } from './rules.ts'

/** Filters by suite, and by the number of sub attributes that a soul was born with. */
export class HeroSoulBaseFilter extends FilterPopup {
  protected override layer = Layer.MAIN
  protected readonly event = 'HEROSOULBASEFILTER'

  protected bindOptions(): void {
    const section = this.section('suites')
    // All owned souls count, whatever the filter. Suites 3, 3 and 5 give 3 at "all", 2 at suite 3
    // and 1 at suite 5.
    const owned = allSouls().map(suiteOf)
    section.need('all/num', Label).text = owned.length
    fillRows(
      section,
      Object.values(DBMgr.data.SoulSuiteDB),
      (cell, { id, icon, suitename }) => {
        cell.name = `${id}`
        cell.need('icon', Sprite).src = `icon/${icon}`
        cell.need('lb', Label).text = suitename
        cell.need('num', Label).text = owned.filter(suite => suite === id).length
      },
      1,
    )
    this.severalOf(section, 'suite', ({ name }) => [int(name)])
    this.severalOf(this.section('counts'), 'initAttrNum', ({ name }) => [int(name)])
    this.onChoice(this.info.need('btn_clear'), () => Object.assign(this.record, { suite: [], initAttrNum: [] }))
  }
}
