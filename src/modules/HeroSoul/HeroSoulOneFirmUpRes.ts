/*
 * Sums up a one-key enhance: the cost, the souls, the changed attributes and the gain in fight.
 * The old values come from the event's data and the new ones from AttMgr, so the difference is
 * right only once the models hold the result. A button leads back to the details with the same
 * data.
 */
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { showSpent } from './changes.ts'
import type { OneFirmUpData } from './events.ts'
import { SoulModel } from './SoulModel.ts'

/** What a one-key enhance has cost in all, and what the hero has gained. */
export class HeroSoulOneFirmUpRes extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.openOn('HEROSOULONEFIRMUPRES', this.sumUp)
  }

  private sumUp(data: OneFirmUpData): void {
    const { roleId, fight } = data
    showSpent(this.need('spent'), Object.values(data.expendMap))
    fillRows(this.need('souls'), data.idList, (cell, id) => SoulModel.refreshSoul(cell, id))
    this.showAttributes(data)
    this.need('fight/before', Label).text = fight
    // The data holds the fight value from before the request: 1000 then and 1250 now give +250.
    this.need('fight/gain', Label).text = `+${AttMgr.myHeroFight(roleId) - fight}`
    this.tap('btn_shenhun_qhxq', () =>
      UIMgr.dispatch(UIEnums.HEROSOULONEFIRMUPDETAILS, 'HEROSOULONEFIRMUPDETAILS', data),
    )
  }

  private showAttributes({ roleId, soulMap }: OneFirmUpData): void {
    // The hero's present slots are counted with the earlier copies of the souls, then compared
    // with the present totals. An attribute missing before differs from any present value, so it
    // is listed too, with 0 as its old value.
    const before = AttMgr.heroSoulMapAttr(UserModel.instance.getHeroSoul(roleId), soulMap)
    const changed = Object.entries(AttMgr.myHeroSoulMapAttr(roleId)).filter(([key, value]) => value !== before[key])
    fillRows(this.need('scrollView/view/content'), changed, (row, [key, value]) => {
      row.need('name', Label).text = DBMgr.getLang(key)
      row.need('before', Label).text = AttMgr.formatValue(key, Math.floor(before[key] ?? 0))
      row.need('after', Label).text = AttMgr.formatValue(key, value)
    })
  }
}
