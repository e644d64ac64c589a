import { Component } from '#engine'
import type { TimerId } from './TimeMgr.ts'

/**
 * Ties wall-clock timers and clean-up work to a node. Both also end when the node goes down with one of its parents,
 * which does not call the node's own `destroy`.
 */
export class Lifetime extends Component {
  readonly #timers = new Set<TimerId>()

  constructor() {
    super()
    this.atEnd(() => {
      for (const timer of this.#timers) clearTimeout(timer)
    })
  }

  /** Runs after so many milliseconds, whatever the battle's speed or pause, unless the node is gone by then. */
  after(delay: number, run: () => void): TimerId {
    const timer = setTimeout(() => {
      this.#timers.delete(timer)
      if (this.valid) run()
    }, delay)
    this.#timers.add(timer)
    return timer
  }

  cancel(timer: TimerId | undefined): void {
    if (timer !== undefined && this.#timers.delete(timer)) clearTimeout(timer)
  }

  onEnd(run: () => void): void {
    this.atEnd(run)
  }
}
