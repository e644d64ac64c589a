/*
 * Lets the player pick a number of sweeps and emits it as an event, leaving the sweep itself to
 * whoever listens. The limit is worked out when the offer opens and again when items change, so it
 * follows the stamina held.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { stamina } from './ChaosLabyrinthModel.ts'
import { RunCounter } from './RunCounter.ts'
import { MAX_SWEEP_RUNS, runCost } from './rules.ts'

/** Asks how many times a stage is swept. */
export class ChaosLabyrinthSpeedrunTip extends UIBase {
  private readonly counter = new RunCounter(this.node, this.need('btnSpeedrun/countLbl'))

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CHAOSLABYRINTHSPEEDRUNTIP', this.showOffer)
    this.hear('COMMONITEMCHANGE', this.limitRuns)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnSpeedrun', () => {
      MsgMgr.emit('CHAOSLABYRINTHSPEEDRUNBEGIN', this.counter.value)
      this.hide()
    })
  }

  private showOffer({ doubleCount }: Events['CHAOSLABYRINTHSPEEDRUNTIP'][0]): void {
    this.need('doubleLbl', Label).text = DBMgr.getLang(1986 /* 今日剩余双倍掉落：… */, doubleCount)
    this.need('btnSpeedrun/icon', Sprite).src = smallIconOf(runCost()[0])
    this.limitRuns()
  }

  private limitRuns(): void {
    // A stamina() of 7 allows 7 runs and 25 allows 10. At 0 the counter still stands at 1, because
    // RunCounter goes no lower.
    this.counter.limitTo(Math.min(stamina(), MAX_SWEEP_RUNS))
  }
}
