export type TimerId = ReturnType<typeof setTimeout>

/**
 * Timers on the wall clock, in milliseconds, that end together: at the end of every fight and on the return to the login
 * screen. What must outlive these runs on the platform's own timers. A single timer ends by the platform's `clearTimeout`.
 */
export class TimeMgr {
  private static alltimeout = new Set<TimerId>()
  private static allinterval = new Set<TimerId>()

  static setTimeout<A extends unknown[]>(callback: (...values: A) => void, delay: number, ...values: A): TimerId {
    const id = setTimeout(() => {
      this.alltimeout.delete(id)
      callback(...values)
    }, delay)
    this.alltimeout.add(id)
    return id
  }

  static setInterval(callback: () => void, period: number): TimerId {
    const id = setInterval(callback, period)
    this.allinterval.add(id)
    return id
  }

  static clearAll(): void {
    for (const id of this.alltimeout) clearTimeout(id)
    for (const id of this.allinterval) clearInterval(id)
    this.alltimeout.clear()
    this.allinterval.clear()
  }
}
