/*
 * Fills a row for each attribute in AttMgr.roleShowAttrList with its icon, its name and the share
 * that the hero's souls give. The event brings only the hero's id, and the texts are worked out
 * from it at each opening, so nothing is kept here.
 */
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { soulShareText } from './looks.ts'

/** Lists what a hero's souls add to each of his attributes. */
export class HeroSoulAtts extends UIBase {
  protected override layer = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.openOn('HEROSOULATTS', ({ id }) =>
      fillRows(this.need('panel/rows'), AttMgr.roleShowAttrList, (row, key) => {
        AttMgr.setAttIcon(key, row.need('icon', Sprite))
        row.need('name', Label).text = DBMgr.getLang(key)
        row.need('value', Label).text = soulShareText(id, key)
      }),
    )
  }
}
