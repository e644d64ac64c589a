/*
 * Offers levels for one soul and hands the chosen one to the callback that came with the opening
 * event.
 */
import { Layer } from '#koru/ui/window.ts'
import { LevelChooser } from './LevelChooser.ts'

/** Asks for the target of an enhance run. */
export class SoulUpgradeSetting extends LevelChooser {
  protected override layer = Layer.MAIN

  override init(): void {
    this.openOn('SOULUPGRADESETING', ({ soul, cb }) => {
      this.offerLevels([soul])
      // Set up inside the opening handler, because `cb` belongs to that opening.
      this.tap('btnConfirm', () => {
        cb(this.level)
        this.hide()
      })
    })
  }
}
