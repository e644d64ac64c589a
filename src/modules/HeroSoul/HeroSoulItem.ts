/*
 * Draws one soul of the list by its id and emits SOULCHOOSE with that id on a tap. The listener is
 * bound once and reads the id at the touch, so the same cell can be given another soul.
 */
import { Component, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { roundFrame } from './looks.ts'
import { SoulModel } from './SoulModel.ts'

/** A soul in the list of the hero's soul window, with the head of its wearer. */
export class HeroSoulItem extends Component implements ListCell<number> {
  private readonly wearer = this.need('wearer', Sprite)
  #id = 0

  override onLoad(): void {
    this.node.on('touchend', () => MsgMgr.emit('SOULCHOOSE', this.#id))
  }

  showItem(id: number): void {
    this.#id = id
    SoulModel.refreshSoul(this.need('soul'), id, true)
    this.need('choosed').active = id === SoulModel.heroSoulChooseId
    const role = DBMgr.data.RoleDB[UserModel.instance.soulMap[id]?.useHeroId ?? 0]
    // Without a row for the wearer the head is hidden, so that none stays from the soul shown
    // before.
    this.wearer.node.active = role !== undefined
    if (!role) return
    this.wearer.src = roundFrame(role.quality)
    this.wearer.need('head/icon', Sprite).src = `icon/${role.icon}`
  }
}
