/*
 * Plays the breakthrough show in a fixed chain: the title animation, then the slide of the
 * attribute panel, then flashes on the new values and the list of unlocks. Each step starts from
 * the completion callback of the one before, and the hero is handed along as an argument. A flag
 * marks the slide, during which taps do not close the popup.
 */
import { Label, Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { BASIC_ATTRIBUTES, chime, HeroEffect, HeroSound, playEffect } from './effects.ts'
import { showUnlockRows } from './unlockRows.ts'

declare module '#types' {
  interface Events {
    /** The hero in his new order. */
    HEROTUPOTIP: [hero: HeroRecord]
  }
}

const SLIDE_SECONDS = 0.2
/** The flashes over the new values: how far left of them, and the seconds between two. */
const FLASH = { offset: -100, interval: 0.1 }
/** The attributes make room for the unlocks. */
const INFO_Y_WITH_UNLOCKS = 25

/** Celebrates a breakthrough: the attributes before and after, and what the hero's level has opened. */
export class HeroTupoTip extends UIBase {
  protected override layer: string = Layer.MAIN
  protected override undisturbed = true
  private readonly info = this.need('info')
  #isSliding = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROTUPOTIP', this.showHandler)
    this.tap('blackBg', this.bgHandler)
  }

  /**
   * The spread makes a shallow copy, so the delayed steps still see the level and order from the
   * opening if the record's own fields change meanwhile.
   */
  private showHandler({ ...hero }: HeroRecord): void {
    const { roleId, starLv, lv, realmLv } = hero
    // Four attributes for two orders give eight values in a row: value1 to value4 for the order
    // before, value5 to value8 for the new one. Stars and level are the same in both halves.
    const values = [realmLv - 1, realmLv].flatMap(order =>
      BASIC_ATTRIBUTES.map(attribute => AttMgr.heroBaseAtt(attribute, roleId, starLv, lv, order)),
    )
    for (const [n, value] of values.entries()) this.info.need(`value${n + 1}`, Label).text = value
    const effect = this.need('effect', Skeleton)
    effect.setAnimation(0, DBMgr.getRoleUnlock(lv).length ? 'shengjiecg_jsjn' : 'shengjiecg', false)
    effect.setCompleteListener(() => this.titleCompleted(hero))
    MsgMgr.emit('SOUND', HeroSound.BREAKTHROUGH)
    MsgMgr.emit('PLOTSOUND', 'tupochenggong')
  }

  private titleCompleted(hero: HeroRecord): void {
    this.#isSliding = true
    tween(this.info)
      .to(SLIDE_SECONDS, { y: 0 })
      .call(() => this.tweenCompleted(hero))
      .start()
  }

  private tweenCompleted(hero: HeroRecord): void {
    const { length } = BASIC_ATTRIBUTES
    this.#isSliding = false
    chime(length)
    for (const n of BASIC_ATTRIBUTES.keys()) {
      // Skips the old half: with four attributes, n from 0 to 3 gives value5 to value8.
      const { x, y } = this.info.need(`value${length + n + 1}`)
      const flash = () => playEffect(HeroEffect.NEW_VALUE, this.info, { x: x + FLASH.offset, y })
      // The flashes start after 0, 0.1, 0.2 and 0.3 seconds. The wrapper ties each to the open
      // window, as the popup may be closed before the last one.
      TickerMgr.setTimeout(n * FLASH.interval, this.whileOpen(flash))
    }
    this.unlockSkill(hero)
  }

  private unlockSkill({ roleId, lv }: HeroRecord): void {
    const unlocks = DBMgr.getRoleUnlock(lv)
    // The slide ended at 0; with unlocks the panel then jumps to 25.
    this.info.y = unlocks.length ? INFO_Y_WITH_UNLOCKS : 0
    showUnlockRows(this.node, roleId, unlocks)
  }

  private bgHandler(): void {
    // The flag is set only between the start and the end of the slide, so a tap during the title
    // animation closes at once.
    if (!this.#isSliding) this.hide()
  }

  override hide(): void {
    // The window is hidden before listeners hear of the change.
    super.hide()
    MsgMgr.emit('HEROSTARUP')
  }
}
