/*
 * Resets one soul for a fee and plays an effect before the new values are drawn. A tap passes
 * checkSoulRefine, then the inherited askThen, and only then is the request sent. The reply
 * reports the change in any case, while the drawing is tied to the page being open.
 */
import { Http } from '#koru/net/Http.ts'
import { playEffect } from '#modules/hero/effects.ts'
import { flash } from './looks.ts'
import { PaidPage } from './PaidPage.ts'
import { BACKTRACE } from './paidDeeds.ts'
import { reportSoulChange } from './requests.ts'
import { SoulModel } from './SoulModel.ts'

/** Seconds after the reply. */
const DELAY = { GLEAMS: 0.5, REDRAW: 0.7 }
/** Over the level and over the main attribute. */
const GLEAMS = [
  { x: 18, y: 177 },
  { x: 18, y: 66 },
]

/** Takes a soul's level and enhancements back. */
export class SoulBacktrace extends PaidPage {
  protected readonly page = 'SOULBACKTRACE'
  protected readonly rules = 1971
  protected readonly deed = BACKTRACE

  override init(): void {
    super.init()
    // A truthy answer from checkSoulRefine ends the tap, so askThen is never reached.
    this.tap(this.button, () => SoulModel.checkSoulRefine(this.id) || this.askThen(() => this.#backtrace()))
  }

  #backtrace(): void {
    const { id } = this
    const show = this.whileOpen(this.#showBacktrace)
    Http.send(10512, { id }, () => {
      reportSoulChange(id)
      show()
    })
  }

  #showBacktrace(): void {
    this.showCounts()
    playEffect('effect/huisu_gongneng', this.need('xilian_changzhu'), undefined, 'huisu_gongneng')
    this.scheduleOnce(() => {
      for (const place of GLEAMS) flash(this.infos, place)
      for (const row of this.infos.need('subs').children) flash(row)
    }, DELAY.GLEAMS)
    // Comes 0.2 seconds after the gleams (0.7 - 0.5).
    this.scheduleOnce(() => this.showSoul(), DELAY.REDRAW)
  }
}
