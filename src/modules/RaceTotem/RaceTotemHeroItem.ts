/*
 * Draws one hero of the list; `showItem` may run again for another hero, keeping the head view and
 * replacing the id.
 */
import { Component } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'

/** A hero whom a race's totem strengthens; grey while the player lacks him. */
export class RaceTotemHeroItem extends Component {
  #head: RoleHeadView | undefined
  #hero = 0

  override onLoad(): void {
    // Reads the id at the moment of the tap, so it follows the cell to its latest hero.
    this.node.on('touchend', () => TipMgr.heroTip(this.#hero), this)
  }

  showItem({ id }: Row<'RoleDB'>): void {
    const owned = UserModel.instance.heroMap[id]
    this.#hero = id
    this.#head ??= this.need('wupin').add(RoleHeadView.create())
    this.#head.showTip = false
    // Stars come from the player's own hero, hence 0 for one he lacks.
    this.#head.show(id, 0, owned?.starLv ?? 0)
    this.need('mask').active = !owned
  }
}
