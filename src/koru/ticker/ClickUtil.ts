import { isRecent } from '#utils/isRecent.ts'

/** Refuses taps that follow one another too fast. */
export class ClickUtil {
  private static _click = new Map<string, number>()

  /** Whether a tap under this key may go on; `interval` milliseconds must lie between two that may. */
  static check(key: string, interval = 2000): boolean {
    if (isRecent(this._click.get(key) ?? 0, interval)) return false
    this._click.set(key, Date.now())
    return true
  }
}
