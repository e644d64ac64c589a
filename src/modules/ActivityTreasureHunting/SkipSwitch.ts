import { platform } from '#engine'
import { storedRecord } from '#utils/storedRecord.ts'

/** Misspelt since the first release; the device's setting is found under it. */
const STORAGE_KEY = 'AcivityTreasureHunting'

/** Whether the piece's way over the board is skipped. The device remembers it, once there were enough calls. */
export class SkipSwitch {
  readonly #callsNeeded: number
  #isOn: boolean | undefined

  constructor(callsNeeded: number) {
    this.#callsNeeded = callsNeeded
  }

  /** Calls until the switch can be used. */
  callsLeft(totalCalls: number): number {
    return Math.max(0, this.#callsNeeded - totalCalls)
  }

  isOn(totalCalls: number): boolean {
    if (this.callsLeft(totalCalls) > 0) this.set(false)
    this.#isOn ??= storedRecord(STORAGE_KEY).isSkip === true
    return this.#isOn
  }

  set(isSkip: boolean): void {
    if (isSkip === this.#isOn) return
    this.#isOn = isSkip
    platform.storage.set(STORAGE_KEY, JSON.stringify({ isSkip }))
  }
}
