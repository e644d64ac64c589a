/** Refuses taps that follow one another too fast. */
export class ClickUtil {
  private static _click = new Map<string, number>()

  /** Whether a tap under this key may go on; `interval` milliseconds must lie between two that may. */
  static check(key: string, interval = 2000): boolean {
    const now = Date.now()
    const passed = now - (this._click.get(key) ?? Number.NEGATIVE_INFINITY)
    // a clock that was set back must not lock the button
    if (passed >= 0 && passed < interval) return false
    this._click.set(key, now)
    return true
  }
}
