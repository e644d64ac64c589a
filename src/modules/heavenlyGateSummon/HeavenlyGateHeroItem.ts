import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { lacksHero, onHeroTouch, showHeroCell, showMarks } from '#modules/summon/wish/controls.ts'
import { isWished, toggleWish } from './toggleWish.ts'

/** A hero who can be wished for at the gate, by his card. */
export class HeavenlyGateHeroItem extends Component implements ListCell<number> {
  showItem(card: number): void {
    const hero = DBMgr.heroItemIdToRoleId(card)
    showMarks(showHeroCell(this.node, hero), { noHave: lacksHero(hero), selected: isWished(card) })
    onHeroTouch(this.node, hero, () => toggleWish(card))
  }
}
