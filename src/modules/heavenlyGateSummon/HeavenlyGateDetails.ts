/*
 * Fills a window with the gate's odds in three groups: the player's wishes, the main prize, and
 * the remaining pool. Rates and pool come from the gate's rules, wishes from its model, and all
 * entries are brought into one price form so that a single method can draw them.
 */
import { ItemView } from '#common/ItemView.ts'
import { type Node, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { fillSections, showHead } from '#modules/summon/looks.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import { fillRows } from '#utils/fillRows.ts'
import { isHeroCard, HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'
import { gateOdds, gatePool } from './rules.ts'

/** What can come through the gate, and at which rates. */
export class HeavenlyGateDetails extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    const { wish, prize, rest } = gateOdds()
    const pool = gatePool().map(toPrice)
    // The order of the pool counts: its first entry is the prize, and all after it share the
    // `rest` rate. Without wishes the first group has no entries.
    const groups = [
      { text: 2224, rate: wish, entries: Model.wishes.map(item => toPrice([item, 1])) },
      { text: 2225, rate: prize, entries: pool.slice(0, 1) },
      { text: 2226, rate: rest, entries: pool.slice(1) },
    ]
    fillSections(this.need('scrollView/view/content'), groups, (title, cells, { text, rate, entries }, index) => {
      title.need('line/icon').active = index === 0
      // Rates are hundredths of a percent, so 250 is shown as 2.5.
      title.need('line/rt', RichText).text = DBMgr.getLang(text, (rate / 100).toFixed(1))
      fillRows(cells, entries, (cell, entry) => this.showEntry(cell, entry))
    })
  }

  /**
   * A hero card appears as the hero's head and opens his tip on a tap. Other ids become item
   * cells, and one without a row in the item table leaves its cell as it was.
   */
  private showEntry(cell: Node, [id, num]: Price): void {
    if (isHeroCard(id)) {
      const hero = DBMgr.heroItemIdToRoleId(id)
      showHead(cell, hero).heroFeatureTag = false
      this.tap(cell, () => TipMgr.heroTip(hero))
    } else if (DBMgr.data.itemsDB[id]) Object.assign(ItemView.in(cell), { id, num })
  }
}
