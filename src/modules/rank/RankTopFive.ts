/*
 * Shows up to five achievers of one milestone in fixed slots. The list arrives with the
 * RANKTOPFIVE event that a milestone cell dispatches, so the window asks the server for nothing.
 */
import { showRankedPlayer } from '#common/ranking/places.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import type { Achiever } from './messages.ts'

const SLOTS = 5
const NAME_COLOR = '#524c39'

/** The first five who reached a milestone, and when. */
export class RankTopFive extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('RANKTOPFIVE', this.showAchievers)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showAchievers(achievers: readonly Achiever[]): void {
    // Runs over the slots and not over the achievers: with two achievers, slots 2 to 4 are set to
    // vacant and lose what an earlier opening showed.
    for (let index = 0; index < SLOTS; index++) {
      const achiever = achievers[index]
      const slot = this.need(`item${index}`)
      slot.need('nobody').active = !achiever
      slot.need('hasBody').active = achiever !== undefined
      if (!achiever) continue
      showRankedPlayer(slot.need('hasBody'), achiever, achiever.lv)
      slot.need('hasBody/TouXian', TouXian).userNameColor = NAME_COLOR
      slot.need('hasBody/time', Label).text = DateUtil.dateFormat('Y-M-D h:m:s', achiever.updateTime)
    }
  }
}
