/*
 * Draws one hero's head in a horizontal choice of heroes and reports a tap by the head's position,
 * not by the hero's id. The tap handler is attached once on loading and reads the fields that the
 * latest showItem call stored, so a cell filled again needs no new handler.
 */
import { Component, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { RedStyleMgr } from '#managers/RedStyleMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HeroModel } from './HeroModel.ts'
import type { Role } from './heroLooks.ts'

declare module '#types' {
  interface Events {
    /** A head in the strip of a growth window was tapped. */
    HOROVIEWLIST: [index: number]
  }
}

/** A head in the strip of the growth windows. */
export class HeroViewListItem extends Component implements ListCell<Role> {
  private readonly frame = this.need('quality', Sprite)
  private readonly head = this.need('head/icon', Sprite)
  private readonly badge = this.need('red')
  #hero = 0
  #index = 0

  override onLoad(): void {
    this.node.on('touchend', () => {
      // Admission is asked again at the tap, so a locked head sends no event.
      if (HeroModel.isAdmitted(this.#hero, true)) MsgMgr.emit('HOROVIEWLIST', this.#index)
    })
  }

  showItem({ id, quality, icon }: Role, index: number): void {
    this.#hero = id
    this.#index = index
    const locked = !HeroModel.isAdmitted(id)
    this.frame.src = `ui/public#${SceneModel.itemIconQuality2[quality]}`
    this.head.src = `icon/${icon}`
    this.frame.grey = locked
    this.head.grey = locked
    this.need('choose').active = id === SceneModel.panelheroid
    // Switched off explicitly, or a badge from the hero shown here before would stay.
    if (locked) this.badge.active = false
    else RedStyleMgr.heroCarRedSyle(id, this.badge)
  }
}
