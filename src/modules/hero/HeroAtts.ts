import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'

declare module '#types' {
  interface Events {
    HEROATTS: [hero: HeroRecord]
  }
}

/** All attributes of one of the player's heroes: what he has of himself, and what everything else adds. */
export class HeroAtts extends UIBase {
  protected override layer: string = Layer.TOP
  private hero: HeroRecord | undefined

  override init(): void {
    this.openOn('HEROATTS', hero => {
      this.hero = hero
      this.flushData()
    })
    this.tap('bg', this.hide)
  }

  /** A treasure may have run out, with what it gave to all heroes. */
  override flushData(): void {
    if (!this.hero) return
    const { roleId, starLv, lv, realmLv } = this.hero
    fillRows(this.need('scrollview/view/content'), AttMgr.roleShowAttrList, (row, attribute) => {
      const own = AttMgr.heroBaseAtt(attribute, roleId, starLv, lv, realmLv)
      const added = AttMgr.myHerePanelAtt(roleId, attribute) - own
      AttMgr.setAttIcon(attribute, row.need('icon', Sprite))
      row.need('attname', Label).text = AttMgr.attName[attribute] ?? ''
      row.need('values/value', Label).text = AttMgr.formatValue(attribute, own)
      row.need('values/add', Label).text = `+${AttMgr.formatValue(attribute, added)}`
    })
  }
}
