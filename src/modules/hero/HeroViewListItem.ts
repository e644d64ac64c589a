import { Component, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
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

/** Whether the growth window on show is open to this hero. */
function isAdmitted(hero: number, tell: boolean): boolean {
  const page = HeroModel.heroViewListUsePage
  if (page === UIEnums.YIBAO) return HeroModel.checkWeaponUnlock(hero, tell)
  return page !== UIEnums.HEROPILL || HeroModel.checkPillUnlock(hero, tell)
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
      if (isAdmitted(this.#hero, true)) MsgMgr.emit('HOROVIEWLIST', this.#index)
    })
  }

  showItem({ id, quality, icon }: Role, index: number): void {
    this.#hero = id
    this.#index = index
    const locked = !isAdmitted(id, false)
    this.frame.src = `ui/public#${SceneModel.itemIconQuality2[quality]}`
    this.head.src = `icon/${icon}`
    this.frame.grey = locked
    this.head.grey = locked
    this.need('choose').active = id === SceneModel.panelheroid
    if (locked) this.badge.active = false
    else RedStyleMgr.heroCarRedSyle(id, this.badge)
  }
}
