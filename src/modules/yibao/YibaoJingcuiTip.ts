/*
 * Compares the artifact before and after its new star: stars, bonuses, and the line or skill that
 * was opened. The weapon comes with the event and already has the new star, so the old values are
 * those of starLv - 1. Closing the window is what sets off the update of the hero's power.
 */
import { Label, Skeleton } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { showLargeStars } from '#modules/hero/heroLooks.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { showLineOnInk } from './affixes.ts'
import { lineOf, showArtifact } from './artifact.ts'
import { openedAt, starBonus } from './rules.ts'

declare module '#types' {
  interface Events {
    /** The artifact with its new star. */
    YIbAOJINGCUITIP: [weapon: WeaponRecord]
  }
}

/** Shows what an artifact's new star has brought. */
export class YibaoJingcuiTip extends UIBase {
  #hero = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('YIbAOJINGCUITIP', this.showResult)
    this.tap('blackBg', this.hide)
  }

  private showResult({ heroId, starLv }: WeaponRecord): void {
    this.#hero = heroId
    this.need('empty').active = starLv <= 1
    showLargeStars(this.need('stars1'), starLv - 1)
    showLargeStars(this.need('stars2'), starLv)
    showArtifact(this.need('img'), heroId, starLv)
    for (const row of [1, 2]) {
      // At star 3 the att labels show the bonus of star 2 and the natt labels that of star 3.
      this.need(`att${row}`, Label).text = `+${starBonus(heroId, starLv - 1)}%`
      this.need(`natt${row}`, Label).text = `+${starBonus(heroId, starLv)}%`
    }
    const { line = 0, skill } = openedAt(heroId, starLv)
    const opened = lineOf(heroId, line)
    this.need('opened/citiao').active = opened !== undefined
    if (opened) showLineOnInk(this.need('opened/citiao'), opened)
    this.need('opened/skill').active = skill !== undefined
    this.need('opened/skill/name', Label).text = skill?.skillName ?? ''
    playThenLoop(this.need('uiEft_jiesuanty', Skeleton), 'jingcuicg', 'jingcuicg_loop')
    // The event is heard without openOn, so the window shows itself here, after it has been
    // filled.
    this.show()
  }

  override hide(): void {
    super.hide()
    AttMgr.updateSubFight(this.#hero)
  }
}
