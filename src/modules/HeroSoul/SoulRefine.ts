import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { playEffect } from '#modules/hero/effects.ts'
import { flash } from './looks.ts'
import { PaidPage } from './PaidPage.ts'
import { REFINING } from './paidDeeds.ts'
import { reportSoulChange, sendGuarded } from './requests.ts'
import { SoulModel } from './SoulModel.ts'

/** Seconds: from the reply to the choice, from one row's gleam to the next, and from the choice to the new rows. */
const DELAY = { OFFER: 0.5, ROW: 0.05, REDRAW: 0.3 }

/** Rolls a new set of sub attributes for a soul. */
export class SoulRefine extends PaidPage {
  protected readonly page = 'SOULREFINE'
  protected readonly rules = 1970
  protected readonly deed = REFINING
  /** An effect plays, before or after the player's choice. */
  #isPlaying = false

  override init(): void {
    super.init()
    this.tap(this.button, () => this.#isPlaying || this.#offerResult() || this.askThen(() => this.#refine()))
  }

  override start(): void {
    this.#offerResult()
  }

  #refine(): void {
    const showRoll = () => {
      this.showCounts()
      playEffect('effect/xilian_gongneng', this.need('refineEff'), undefined, 'animation')
      this.#afterEffect(DELAY.OFFER, () => this.#offerResult())
    }
    sendGuarded(10510, { id: this.id }, this.whileOpen(showRoll))
  }

  /** Answers whether there is a result that waits for the player's choice. */
  #offerResult(): boolean {
    const { id } = this
    if (!SoulModel.checkSoulRefine(id, false)) return false
    const showChoice = this.whileOpen(this.#showChoice)
    const cb = () => {
      reportSoulChange(id)
      showChoice()
    }
    UIMgr.dispatch(UIEnums.SOULREFINETIP, 'SOULREFINETIP', { id, cb })
    return true
  }

  #showChoice(): void {
    for (const [k, row] of this.infos.need('subs').children.entries())
      this.scheduleOnce(() => flash(row), k * DELAY.ROW)
    this.#afterEffect(DELAY.REDRAW, () => this.showSoul())
  }

  #afterEffect(seconds: number, run: () => void): void {
    this.#isPlaying = true
    this.scheduleOnce(() => {
      this.#isPlaying = false
      run()
    }, seconds)
  }
}
