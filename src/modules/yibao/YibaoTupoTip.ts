/*
 * Answers YIBAOTUPOTIP by drawing one artifact twice, before and after its step to a new order.
 * Both sides come from the record stored for the hero, so the new order must be in the player's
 * data before the event is emitted.
 */
import { Label, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import type { Role } from '#modules/hero/heroLooks.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { attributeName, attributesOf, showArtifact, weaponOf } from './artifact.ts'
import { levelCap } from './rules.ts'

declare module '#types' {
  interface Events {
    /** His artifact has just reached its order. */
    YIBAOTUPOTIP: [hero: Role]
  }
}

/** Shows what an artifact's new order has changed. It can be closed once its light has opened. */
export class YibaoTupoTip extends UIBase {
  protected override undisturbed = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('YIBAOTUPOTIP', this.showResult)
  }

  private showResult({ id }: Role): void {
    const after = weaponOf(id)
    // Only the order differs, so level and star count the same on both sides: a stored order of 3
    // is set against 2.
    const before = { ...after, realmLv: after.realmLv - 1 }
    MsgMgr.emit('SOUND', HeroSound.BREAKTHROUGH)
    playThenLoop(this.need('uiEft_jiesuanty', Skeleton), 'tupocg', 'tupocg_loop2', () => {
      this.need('going').active = true
      this.tap('blackBg', this.hide)
    })
    showArtifact(this.need('img'), id, after.starLv)
    for (const [weapon, level, value] of [
      [before, 'lv1', 'att'],
      [after, 'lv2', 'natt'],
    ] as const) {
      this.need(level, Label).text = `${weapon.lv}/${levelCap(id, weapon.realmLv)}`
      // Positions count from 0 and labels from 1: the second attribute fills att2, then natt2 in
      // the later pass. Both passes write the same names.
      for (const [n, [key, amount]] of attributesOf(weapon).entries()) {
        this.need(`attname${n + 1}`, Label).text = attributeName(key)
        this.need(`${value}${n + 1}`, Label).text = amount
      }
    }
  }
}
