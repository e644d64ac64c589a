import type { Component } from '#engine'
import { TickerMgr } from '../ticker/TickerMgr.ts'

/** Seconds between two looks at the clock. */
const TICK = 0.01

/**
 * The course of an effect on a component. It stands still while the game does and then makes up for it, since its time
 * is the wall clock's.
 */
export class Course {
  readonly #of: Component
  #ticker = 0

  constructor(of: Component) {
    this.#of = of
  }

  /** Calls back with the share of the time that has passed, from 0 at once to 1 at the end. Ends the one before. */
  run(seconds: number, show: (share: number) => void): void {
    this.stop()
    show(0)
    const began = Date.now()
    this.#ticker = TickerMgr.setInterval(TICK, () => {
      const passed = (Date.now() - began) / 1000
      const share = passed < seconds ? passed / seconds : 1
      if (this.#of.valid) show(share)
      if (share === 1 || !this.#of.valid) this.stop()
    })
  }

  stop(): void {
    TickerMgr.clearInterval(this.#ticker)
    this.#ticker = 0
  }
}
