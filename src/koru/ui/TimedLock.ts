import type { Node } from '#engine'
import { Lifetime } from '../ticker/Lifetime.ts'
import type { TimerId } from '../ticker/TimeMgr.ts'

/** A lock that lifts itself, so that a lost reply never leaves a window dead. While it holds, `mask` shows. */
export class TimedLock {
  /** How long a paying button waits for its reply. */
  static readonly REPLY_MS = 3000

  readonly #timers: Lifetime
  readonly #mask: Node | undefined
  #timer: TimerId | undefined
  #isHeld = false

  constructor(owner: Node, mask?: Node) {
    this.#timers = owner.use(Lifetime)
    this.#mask = mask
  }

  get isHeld(): boolean {
    return this.#isHeld
  }

  /** Without a time it holds until it is released. */
  hold(milliseconds?: number): void {
    this.#set(true)
    if (milliseconds) this.#timer = this.#timers.after(milliseconds, () => this.release())
  }

  release(): void {
    this.#set(false)
  }

  #set(isHeld: boolean): void {
    this.#timers.cancel(this.#timer)
    this.#isHeld = isHeld
    if (this.#mask) this.#mask.active = isHeld
  }
}
