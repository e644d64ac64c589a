export type TimerId = ReturnType<typeof setTimeout>

/** Timers on the wall clock, in milliseconds, that end together. */
class Timers {
  readonly #timeouts = new Set<TimerId>()
  readonly #intervals = new Set<TimerId>()

  setTimeout<A extends unknown[]>(callback: (...values: A) => void, delay: number, ...values: A): TimerId {
    const id = setTimeout(() => {
      this.#timeouts.delete(id)
      callback(...values)
    }, delay)
    this.#timeouts.add(id)
    return id
  }

  setInterval(callback: () => void, period: number): TimerId {
    const id = setInterval(callback, period)
    this.#intervals.add(id)
    return id
  }

  clearAll(): void {
    for (const id of this.#timeouts) clearTimeout(id)
    for (const id of this.#intervals) clearInterval(id)
    this.#timeouts.clear()
    this.#intervals.clear()
  }
}

/** What a fight itself waits for. One that runs unattended ends these alone: the player's windows go on. */
export const fightTimers = new Timers()

const timers = new Timers()

/**
 * Timers that end together: at the end of every fight that the player watches, and on the return to the login screen.
 * What must outlive these runs on the platform's own timers. A single timer ends by the platform's `clearTimeout`.
 */
export class TimeMgr {
  static setTimeout<A extends unknown[]>(callback: (...values: A) => void, delay: number, ...values: A): TimerId {
    return timers.setTimeout(callback, delay, ...values)
  }

  static setInterval(callback: () => void, period: number): TimerId {
    return timers.setInterval(callback, period)
  }

  static clearAll(): void {
    timers.clearAll()
    fightTimers.clearAll()
  }
}
