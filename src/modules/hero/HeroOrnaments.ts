/*
 * Shows what the hero wears in his ornament slots and opens the two panels hosted in the same
 * window: the list for changing an ornament and the one for recasting it. Both panels write to the
 * shared user data, and the slots are read from there again on UPDATETOTALFIGHT and in flushData.
 * The slot last offered is remembered, so that an event without arguments can reopen its list.
 */
import { Label, type Node } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ORNAMENT_SLOTS } from '#model/equipSlots.ts'
import type { OrnamentRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroOrnament } from './HeroOrnament.ts'
import { HeroOrnamentXiLian } from './HeroOrnamentXiLian.ts'
import { bindOrnamentTips, showOrnamentSummary } from './ornamentLooks.ts'

declare module '#types' {
  interface Events {
    /** The player wants another ornament in the slot that he last touched. */
    HREOORNAMENT: []
    HREOORNAMENTXILIAN: [ornament: OrnamentRecord]
  }
}

/** The two ornaments of the hero on show. It hosts the panels in which they are changed and recast. */
export class HeroOrnaments extends UIBase {
  private readonly list = new HeroOrnament(this.need('list'))
  private readonly recast = new HeroOrnamentXiLian(this.need('recast'))
  /**
   * Read once when the window is built, so the window keeps this hero even if panelheroid changes
   * later.
   */
  private readonly roleId = SceneModel.panelheroid
  private slot = ORNAMENT_SLOTS[0] ?? 0

  override init(): void {
    this.popup = Entrance.POP
    this.hear('HREOORNAMENT', () => this.offerOrnaments(this.slot))
    this.hear('HREOORNAMENTXILIAN', ornament => this.recast.updateView(ornament))
    // every change of an ornament ends with the new power
    this.hear('UPDATETOTALFIGHT', this.showSlots)
    // Another window may have changed the item counts, so the recast panel's currencies are drawn
    // again if this window is showing.
    this.hear('HIDE', () => this.isShow && this.recast.updateCurrencies())
    for (const slot of ORNAMENT_SLOTS) {
      const card = this.cardOf(slot)
      bindOrnamentTips(card.need('worn'), () => this.wornIn(slot))
      for (const path of ['empty', 'worn/btnChange']) this.tap(card.need(path), () => this.offerOrnaments(slot))
      // The ornament is looked up at the tap, since the slot may hold another one than at init.
      this.tap(card.need('worn/btnRecast'), () => {
        const ornament = this.wornIn(slot)
        if (ornament) this.recast.updateView(ornament)
      })
    }
    this.showSlots()
  }

  private cardOf(slot: number): Node {
    return this.need(`slot${slot}`)
  }

  /**
   * A missing hero entry, slot or item id ends in a lookup under 0. The result is undefined if no
   * ornament has that id, and showSlots then draws the empty card.
   */
  private wornIn(slot: number): OrnamentRecord | undefined {
    const { heroEquipMap, ornamentMap } = UserModel.instance
    return ornamentMap[heroEquipMap[this.roleId]?.[slot]?.itemId ?? 0]
  }

  override flushData(): void {
    this.showSlots()
  }

  private showSlots(): void {
    this.need('hero', Label).text = DBMgr.data.RoleDB[this.roleId]?.alias ?? ''
    for (const slot of ORNAMENT_SLOTS) {
      const card = this.cardOf(slot)
      const ornament = this.wornIn(slot)
      card.need('empty').active = !ornament
      card.need('worn').active = ornament !== undefined
      if (ornament) showOrnamentSummary(card.need('worn'), ornament)
    }
  }

  /**
   * The slot is stored before the list opens, so that HREOORNAMENT comes back to it.
   */
  private offerOrnaments(slot: number): void {
    this.slot = slot
    this.list.updateView({ roleId: this.roleId, index: slot })
  }
}
