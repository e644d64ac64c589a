/*
 * Lists the forge's tiers in a popup, each with a title, its chance and the items of its drop. It
 * is built once in init from tables alone, so it needs no request.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillSections, TIER_ICONS } from '#modules/summon/looks.ts'
import { toPrice } from '#modules/summon/rules.ts'
import { fillRows } from '#utils/fillRows.ts'
import { forgeTiers } from './rules.ts'

/** The best tiers are named by a quality. */
const ICONS = [TIER_ICONS[GameEnum.ItemQualityEnum.orange], TIER_ICONS[GameEnum.ItemQualityEnum.purple]]

/** The tiers of the forge, with their chances and what they hold. */
export class WeaponSummonDetails extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    fillSections(this.need('scrollView/view/content'), forgeTiers(), (title, group, [drop, chance], tier) => {
      // Only the first two tiers have an icon, so the order of forgeTiers() matters; later ones
      // get the text for other materials.
      const icon = ICONS[tier]
      title.need('line/tier').active = !!icon
      if (icon) title.need('line/tier', Sprite).src = icon
      else title.need('line/lb', Label).text = DBMgr.getLang(2215 /* 其他材料 */)
      // Chances are stored in hundredths of a percent: 250 shows as 2.5%.
      title.need('line/chance', Label).text = `${chance / 100}%`
      // A tier whose drop has no row keeps its title and gets no cells.
      fillRows(group, DBMgr.row('dropDB', drop)?.itemid.map(toPrice) ?? [], (cell, [id, num]) => {
        Object.assign(ItemView.in(cell), { id, num })
      })
    })
  }
}
