/** Whole seconds that count down on frame time; a cell of a list has one for the lot that it shows. */
export class TickingSeconds {
  left = 0
  #passed = 0

  /** Starts anew with the time until a moment, rounded up. */
  start(milliseconds: number): void {
    this.left = Math.max(0, Math.ceil(milliseconds / 1000))
    this.#passed = 0
  }

  /** Answers whether another second has gone by. */
  pass(dt: number): boolean {
    if (this.left <= 0) return false
    this.#passed += dt
    if (this.#passed <= 1) return false
    this.#passed = 0
    this.left--
    return true
  }
}
