/*
 * Takes the outcome of a challenge from an event, plays its animation and passes it to the
 * ascent's screen. The outcome is kept in a field until a tap, the timer or the automatic run
 * hands it over. This window closes only through the callback that travels along, or when that
 * screen fails to load.
 */
import { Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { AscentWindow } from './AscentWindow.ts'
import { stopAscent } from './duel.ts'
import { KunlunModel } from './KunlunModel.ts'

const STAY_SECONDS = 1

/** Flashes the outcome of a challenge, and hands over to the ascent's screen. */
export class KunlunResult extends AscentWindow {
  #outcome: Events['KUNLUNRESULT'][0] | undefined

  override init(): void {
    this.fullScreen = true
    this.hear('KUNLUNRESULT', this.showOutcome, true)
    this.tap('touchLayer', this.handOver)
  }

  private showOutcome(outcome: Events['KUNLUNRESULT'][0]): void {
    const { isWin, reward } = outcome
    this.#outcome = outcome
    SceneModel.lastClickTime = Date.now()
    if (KunlunModel.isAuto) {
      // This assignment adds up: the setter sums per item, so 5 followed by 3 of the same item
      // gives 8.
      if (reward) KunlunModel.TempReward = reward
      if (isWin) KunlunModel.autoSuccessCount++
    }
    this.need('spine', Skeleton).setAnimation(0, isWin ? 'hs' : 'xb')
    this.show()
    if (KunlunModel.isAuto) this.handOver()
    else this.scheduleOnce(() => this.handOver(), STAY_SECONDS)
  }

  /** Once, whether the player taps or waits. */
  private handOver(): void {
    const outcome = this.#outcome
    if (!outcome) return
    // Emptied at once, so that a tap and the timer together still hand over a single time.
    this.#outcome = undefined
    SceneModel.kunlun = undefined
    const endFight = () => {
      MsgMgr.emit('ENDGAME')
      this.hide()
    }
    UIMgr.dispatch(UIEnums.KUNLUNASIMMORTAL, 'KUNLUNASIMMORTAL', outcome, endFight)
    // Without the screen nobody would call the callback, so the fight is ended here and the ascent
    // stops too.
    UIMgr.ifLoadFails(UIEnums.KUNLUNASIMMORTAL, () => {
      endFight()
      stopAscent()
    })
  }
}
