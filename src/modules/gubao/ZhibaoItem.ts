/*
 * Draws one supreme treasure as a list cell and picks where opening it leads. Both methods look
 * the treasure's id up in `gubaoMap`: `showItem` lets the base class paint first and then sets
 * tint, name, stars and tags, while `open` activates the treasure or dispatches the cultivation
 * window.
 */
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { SupremeTab } from './messages.ts'
import { showStarSlots, showTags } from './parts.ts'
import { TreasureTile } from './TreasureTile.ts'

/** A supreme treasure in a list. */
export class ZhibaoItem extends TreasureTile implements ListCell<Row<'GubaoDB'>> {
  /**
   * Keyed by tag kind: kind 2 gets '#ffd8c1'. A kind without an entry yields undefined, for which
   * `showTags` falls back to white.
   */
  private readonly _flagColor: Readonly<ById<string>> = { 1: '#dfffac', 2: '#ffd8c1', 3: '#e7daff', 4: '#d3e5e2' }

  showItem(treasure: Row<'GubaoDB'>): void {
    const record = UserModel.instance.gubaoMap[treasure.id]
    this.showTreasure(treasure)
    this.need('icon').color = record ? '#FFFFFF' : '#787878'
    // Level 0 reads like no record, without a "+0".
    this.need('name', Label).text = record?.lv ? `${treasure.name} +${record.lv}` : treasure.name
    showStarSlots(this.need('stars'), record?.starLv ?? 0, DBMgr.gubaoMaxStarLv(treasure.id))
    showTags(this.need('flags'), treasure.typeIcon, kind => ({
      frame: `ui/GuBao#bq_gubao_shuxin${kind}`,
      color: this._flagColor[kind],
    }))
  }

  protected open(treasure: Row<'GubaoDB'>): void {
    const { id } = treasure
    const tag = UserModel.instance.gubaoMap[id] ? SupremeTab.INFUSION : SupremeTab.PREVIEW
    if (RedMgr.gubaoActiveRed(id)) this.activate(treasure)
    else UIMgr.dispatch(UIEnums.ZHIBAOCULTIVATE, 'ZHIBAOCULTIVATE', { id, tag })
  }
}
