/*
 * Keeps the ticks of a settings dialog apart from the stored settings until the player saves. A
 * subclass supplies the stored values through `saved` and takes the result in `send`. Each tap
 * goes through `tick`, which also redraws the boxes.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { SummonSettings } from './messages.ts'

const KEYS = ['blue', 'purple', 'callRed'] as const

/** Which spare heroes become essence, and whether ten tickets light a badge. Its prefab is a `SettingsSheet`. */
export abstract class SummonSettingsDialog extends UIBase {
  private readonly ticks: SummonSettings = { blue: false, purple: false, callRed: false }

  protected abstract get saved(): SummonSettings
  protected abstract send(settings: SummonSettings): void

  override init(): void {
    this.popup = Entrance.ZOOM
    for (const key of KEYS) this.tap(`${key}_kuang`, () => this.tick({ [key]: !this.ticks[key] }))
    // Turns both together and leaves `callRed` alone. With blue on and purple off, the first tap
    // ticks both and the next clears both.
    this.tap('all_kuang', () => this.tick({ blue: !this.isAllTicked, purple: !this.isAllTicked }))
    this.tapRequest('pulic_btn_yellow', this.save)
    this.tap('dk_common_menhei80', this.hide)
    this.tick(this.saved)
  }

  private get isAllTicked(): boolean {
    return this.ticks.blue && this.ticks.purple
  }

  private tick(changes: Partial<SummonSettings>): void {
    Object.assign(this.ticks, changes)
    // The changes are merged before this, so the box for all follows the new state of blue and
    // purple.
    for (const [key, isTicked] of Object.entries({ ...this.ticks, all: this.isAllTicked })) {
      this.need(`${key}_kuang/box/${key}`).active = isTicked
    }
  }

  private save(): void {
    const { saved } = this
    // Unchanged ticks close the dialog without a request. Otherwise `send` gets a copy, which
    // later taps cannot alter while the request is under way.
    if (KEYS.every(key => this.ticks[key] === saved[key])) this.hide()
    else this.send({ ...this.ticks })
  }
}
