/*
 * Asks the player to confirm a hero's breakthrough and sends the request. Opening it notes the
 * hero and his order at that moment; a data refresh compares that order with the current one and
 * closes the window once they differ. A successful reply is passed on as an event, and the window
 * closes if it still exists.
 */
import { showCosts } from '#common/costs.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { HeroEffect, playEffect } from './effects.ts'
import { requestBreakthrough } from './growth.ts'
import { levelText } from './heroLooks.ts'
import { breakthroughCost } from './levelRules.ts'
import type { GrowthReply } from './messages.ts'
import { showUnlockRows } from './unlockRows.ts'

declare module '#types' {
  interface Events {
    HEROTUPO: [hero: { id: number }]
    HEROTUPOFINISH: [reply: GrowthReply]
  }
}

/** Shows what a breakthrough costs and what the next level opens, and asks for it. */
export class HeroTupo extends UIBase {
  protected override layer: string = Layer.TOP
  private readonly confirmButton = this.need('pulic_btn_yellow')
  #hero: HeroRecord | undefined
  /**
   * The order when the window opened, kept as a plain number so that a later change inside the
   * hero's record can still be noticed.
   */
  #realm = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROTUPO', this.showHandler)
    this.tap('blackBg', this.hide)
  }

  /** What it asks about may be done by now. */
  override flushData(): void {
    // A hero who is no longer found gives undefined, which differs from any number, so the window
    // closes then too.
    if (this.#hero && ownedHero(this.#hero.roleId)?.realmLv !== this.#realm) this.hide()
  }

  private showHandler({ id }: { id: number }): boolean {
    const hero = ownedHero(id)
    if (!hero) return false
    this.#hero = hero
    this.#realm = hero.realmLv
    // Unlocks belong to the level after the current one: a hero at level 20 is asked about level
    // 21. Whether there are any decides which of the two level nodes is used.
    const unlocks = DBMgr.getRoleUnlock(hero.lv + 1)
    const levels = this.need(unlocks.length ? 'lvNode' : 'lvNode2')
    levels.active = true
    levels.need('lv1', Label).text = levelText(hero.lv)
    levels.need('lv2', Label).text = levelText(hero.lv + 1)
    showUnlockRows(this.node, id, unlocks)
    showCosts(this.need('layoutNd'), breakthroughCost(hero))
    this.tapRequest(this.confirmButton, () => this.tupoHandler(hero))
    return true
  }

  private tupoHandler(hero: HeroRecord): void {
    playEffect(HeroEffect.BUTTON, this.node, this.confirmButton)
    requestBreakthrough(hero, reply => {
      // The event goes out even if the window was closed while the request was under way; only the
      // hiding depends on the window still being valid.
      MsgMgr.emit('HEROTUPOFINISH', reply)
      if (this.valid) this.hide()
    })
  }
}
