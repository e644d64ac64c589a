const TIMEOUT_MS = 3000

/** Keeps a paying button shut while its request is under way, but no longer than three seconds if no reply comes. */
export class TimedLock {
  #closedUntil = 0

  get isOpen(): boolean {
    return Date.now() >= this.#closedUntil
  }

  close(): void {
    this.#closedUntil = Date.now() + TIMEOUT_MS
  }

  /** The reply is in: from now on only `open` opens it. */
  stopTimer(): void {
    this.#closedUntil = Number.POSITIVE_INFINITY
  }

  open(): void {
    this.#closedUntil = 0
  }
}
