/*
 * Connects the buttons, the run and the sheet of the enhance page. Taps go to the run, which calls
 * back through the `EnhanceView` methods, and those pass the work on to the sheet. The run's state
 * also guards redrawing: the soul and the buttons are refreshed from outside while it is `NONE`,
 * so new data does not disturb a run that is under way.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { playEffect } from '#modules/hero/effects.ts'
import { EnhanceRun, EnhanceState, type EnhanceView } from './EnhanceRun.ts'
import { EnhanceSheet } from './EnhanceSheet.ts'
import type { Spent } from './events.ts'
import { SoulPage } from './SoulPage.ts'

const SOUL_PLACE = { x: -276, y: 0 }

/** Raises a soul's level. `EnhanceRun` decides what happens, `EnhanceSheet` shows it. */
export class SoulUpgrade extends SoulPage implements EnhanceView {
  protected readonly page = 'SOULUPGRADE'
  protected readonly rules = 1969
  protected readonly currencies = [ItemEnums.SOULSPAR, ItemEnums.COIN]
  private readonly sheet = this.infos.need('', EnhanceSheet)
  /**
   * Undefined until `begin`; the redraws below then skip the soul and the buttons.
   */
  #run: EnhanceRun | undefined

  protected begin(): void {
    const run = new EnhanceRun(this.id, this)
    const buttons = this.infos.need('consume')
    this.#run = run
    this.atEnd(() => run.close())
    // The target is asked for if `prepareRun` agrees; the run itself starts in the popup's
    // callback.
    this.tap(buttons.need('btn1'), () => run.prepareRun() && this.#askForTarget(run))
    this.tap(buttons.need('btn2'), () => run.enhanceOnce())
    this.tap(buttons.need('btn3'), () => run.interrupt(EnhanceState.STOP))
    this.tap(buttons.need('btn4'), () => run.interrupt(EnhanceState.FAST))
    // Keeps the currency bar up to date during a run as well, when the soul is not redrawn.
    for (const event of ['UPDATECOIN', 'UPDATESOULSPAR'] as const) this.hear(event, this.showCurrencies)
    this.showSoul()
  }

  #askForTarget(run: EnhanceRun): void {
    UIMgr.dispatch(UIEnums.SOULUPGRADESETING, 'SOULUPGRADESETING', {
      soul: this.soul,
      cb: level => run.startRun(level),
    })
  }

  override flushData(): void {
    // In any other state the run decides when the soul is shown again.
    if (this.#run?.state === EnhanceState.NONE) this.showSoul()
    this.showCurrencies()
  }

  protected override showCounts(): void {
    super.showCounts()
    if (this.#run?.state === EnhanceState.NONE) this.showControls(EnhanceState.NONE)
  }

  showSoul(): void {
    this.sheet.showSoul(this.soul)
    this.showControls(EnhanceState.NONE)
  }

  showControls(state: EnhanceState): void {
    this.sheet.showControls(this.soul, state)
  }

  /**
   * The outcome picks the animation, and the sheet is given the effect to track. `played` is
   * handed on for the sheet to call, so the run learns from it that the step has been shown.
   */
  playStep(success: boolean, played: () => void): void {
    this.sheet.track(playEffect('effect/qianghua_gongneng', this.node, SOUL_PLACE, success ? 'cg' : 'sb'))
    this.sheet.playStep(this.soul, success, played)
  }

  /**
   * `soul` is the record from before the run, for the results window to compare with.
   */
  showResults(soul: SoulRecord, consume: Spent): void {
    UIMgr.dispatch(UIEnums.SOULFASTUPGRADERES, 'SOULFASTUPGRADERES', { soul, consume })
  }
}
