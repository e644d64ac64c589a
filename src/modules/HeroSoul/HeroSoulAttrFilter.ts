/*
 * Makes a cell for each main attribute that the listed slot can have, then binds these and the sub
 * attribute cells to the filter record through FilterPopup. The cells have to be filled before
 * they are bound, because binding takes the attribute from the cell's name.
 */
import { Label, Sprite } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { FilterPopup } from './FilterPopup.ts'
import { MAX_SUB_ATTRIBUTES } from './kinds.ts'

/** Filters by the main attributes of the listed slot, and by sub attributes. */
export class HeroSoulAttrFilter extends FilterPopup {
  protected override layer = Layer.MAIN
  protected readonly event = 'HEROSOULATTRFILTER'

  protected bindOptions(): void {
    const { record, info } = this
    // A slot without a row in the table adds nothing.
    const weights = record.soulType.flatMap(slot => DBMgr.row('SoulmainAttributelibraryDB', slot)?.weight ?? [])
    fillRows(
      this.section('mains'),
      weights,
      (cell, [key]) => {
        cell.name = key
        cell.need('lb', Label).text = DBMgr.getLang(key)
        AttMgr.setAttIcon(key, cell.need('icon', Sprite))
      },
      1,
    )
    this.mainAttributes(this.section('mains'))
    for (const cell of this.besideAll(this.section('subs'), 'subAttrList')) {
      this.option(
        cell,
        () => record.subAttrList.includes(cell.name),
        () => this.#toggle(cell.name),
      )
    }
    // This puts a new empty list into the record. The marks follow because they read
    // record.subAttrList afresh each time.
    this.onChoice(info.need('btn_clear'), () => Object.assign(record, { mainAttr: null, subAttrList: [] }))
  }

  /** Answers whether that changed anything: no soul has more than four. */
  #toggle(key: string): boolean {
    const chosen = this.record.subAttrList
    // With four chosen, tapping a fifth answers false, so onChoice neither redraws the marks nor
    // tells the list. Tapping one of the four takes it out.
    if (chosen.includes(key)) chosen.splice(chosen.indexOf(key), 1)
    else if (chosen.length < MAX_SUB_ATTRIBUTES) chosen.push(key)
    else return false
    return true
  }
}
