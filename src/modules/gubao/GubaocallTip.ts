/*
 * Shows the rewards of a treasure draw one popup at a time: the results play after a short delay,
 * and closing becomes possible once they have finished.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { RewardRow } from '#model/scene/rewards.ts'
import { GetCallGubaoTip } from './GetCallGubaoTip.ts'
import { afterGameTime } from './timers.ts'

const POP_IN_DELAY = 0.3

/** All that a treasure draw gave. */
export class GubaocallTip extends UIBase {
  protected override undisturbed = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUBAOCALLTIP', this.showResults)
  }

  private showResults(rows: readonly RewardRow[]): void {
    const results = new GetCallGubaoTip(this.need('content'), this.need('item'), rows)
    afterGameTime(this, POP_IN_DELAY, () => results.play(() => this.allowClosing()))
  }

  private allowClosing(): void {
    this.need('hint').active = true
    // The tap is bound here and not in init, so a tap on the background cannot cut the entrance
    // short.
    this.tap('blackBg', () => {
      this.hide()
      AttMgr.updateFight()
    })
  }
}
