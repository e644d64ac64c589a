/*
 * Lists what a summon pool can give, one section for each of its drop groups, with the group's
 * rate in the title. The pool's row arrives with the opening event, and each group leads to a drop
 * row whose items fill the cells. The first section differs: it shows the featured hero and his
 * artifact, worked out from the first item of its drop.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { fillSections, showHead, TIER_ICONS } from '#modules/summon/looks.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import { fillRows } from '#utils/fillRows.ts'

const isHero = (item: number) => DBMgr.data.itemsDB[item]?.type === ItemTypeEnums.ROLE

/** The featured hero stands with his artifact, whichever of the two the drop begins with. */
function featuredItems(item: number): Price[] {
  const hero = DBMgr.data.RoleDB[DBMgr.heroItemIdToRoleId(item)]
  const other = isHero(item) ? hero?.weaponStarItemsID : DBMgr.idToItemId(item)
  // The hero comes first either way, one of each; a counterpart that is not found becomes item 0.
  return (isHero(item) ? [item, other] : [other, item]).map(id => toPrice([id ?? 0, 1]))
}

/** What the event's summon can give, and at which rates; the rarest first. */
export class NewHeroActyPoolDetails extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('NEWHEROACTYPOOLDETAILS', this.fill)
    this.tap('dk_common_menhei80', this.hide)
  }

  private fill({ role }: Row<'CallDB'>): void {
    // toSorted leaves the table's row untouched. The smallest weight lands at index 0, which the
    // code below treats as the featured section.
    const groups = role.toSorted(([, one = 0], [, other = 0]) => one - other)
    fillSections(this.need('scrollView/view/content'), groups, (title, cells, [drop = 0, weight = 0], index) => {
      const own = (DBMgr.row('dropDB', drop)?.itemid ?? []).map(toPrice)
      const [first = 0] = own[0] ?? []
      // The first item alone decides the tier icon of its section.
      const quality = DBMgr.data.itemsDB[first]?.quality ?? 0
      title.need('line/icon', Sprite).src = (index ? TIER_ICONS[quality] : TIER_ICONS[5]) ?? ''
      // The weight is divided by 100 and rounded to one decimal, so 250 reads 2.5.
      title.need('line/lb', Label).text = DBMgr.getLang(index ? 2394 : 2393, (weight / 100).toFixed(1))
      fillRows(cells, index ? own : featuredItems(first), (cell, entry) => this.showEntry(cell, entry))
    })
  }

  private showEntry(cell: Node, [id, num]: Price): void {
    if (isHero(id)) {
      const hero = DBMgr.heroItemIdToRoleId(id)
      showHead(cell, hero)
      this.tap(cell, () => TipMgr.heroTip(hero))
    } else if (DBMgr.data.itemsDB[id]) Object.assign(ItemView.in(cell), { id, num })
  }
}
