/*
 * Shows one candidate in the list of `SetMainHero` and reports a tap on it by the message
 * `selheroitem`. The cell doesn't mark itself: the window stores the tapped position and redraws
 * the list, and `showItem` then compares positions.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { jobIconOf, type Role, raceBadgeOf, showLargeStars, showPictures } from '#modules/hero/heroLooks.ts'
import { SetMainHero } from './SetMainHero.ts'

/** A hero who could become a main hero. */
export class SelHeroItem extends Component implements ListCell<Role> {
  /**
   * Both fields are overwritten by each `showItem`, so a tap reports the row drawn last.
   */
  #position = 0
  #hero: HeroRecord | undefined

  override onLoad(): void {
    this.node.on('touchend', () => MsgMgr.emit('selheroitem', this.#position, this.#hero))
  }

  showItem(role: Role, position: number): void {
    this.#position = position
    this.#hero = ownedHero(role.id)
    this.need('selected').active = position === SetMainHero.selectedhero
    showPictures(this.node, {
      head: `icon/${role.icon}`,
      quality03: `ui/public#quality0${role.quality}`,
      job: jobIconOf(role),
      class: raceBadgeOf(role),
    })
    // Without a hero record the stars come from the role's initial value.
    showLargeStars(this.need('stars'), this.#hero?.starLv ?? role.InitialStar)
    this.need('name', Label).text = role.alias
  }
}
