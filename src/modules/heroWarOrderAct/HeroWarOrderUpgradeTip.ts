/*
 * Keeps the level that the opening event brings, and in start shows it in picture digits that
 * shrink from five times their size to normal.
 */
import { SpriteNumber } from '#common/SpriteNumber.ts'
import { tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'

const DIGIT_WIDTH = 80
const SHRINK_SECONDS = 0.333

/** The pass has reached another level. */
export class HeroWarOrderUpgradeTip extends UIBase {
  private lv = 0

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('HEROWARORDEUPGRADETIP', lv => {
      // Only kept here, because the digits that show it are made in start.
      this.lv = lv
    })
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    const number = this.need('lvNode').add(SpriteNumber.create())
    number.sheet2('ui/heroWarOrderActy', 'img_yxzl_', '0123456789', DIGIT_WIDTH)
    number.value = this.lv
    number.place(-5, 0)
    number.scale = 5
    tween(number).to(SHRINK_SECONDS, { scale: 1 }, 'sineOut').start()
  }
}
