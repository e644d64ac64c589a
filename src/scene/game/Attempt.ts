/**
 * One try at a fight, from its set-up to its end. Loads and replies outlive a try that was given up: what they call back
 * goes through `guard`, so that it can't start or end a later fight.
 */
export class Attempt {
  private count = 0
  private timer: ReturnType<typeof setTimeout> | undefined
  private setUp = false

  /** A fight is ordered, being prepared or running. */
  get underWay(): boolean {
    return this.setUp || this.timer !== undefined
  }

  /** Runs the set-up after a delay, on a timer of its own: the end of the fight before must not cancel it. */
  order(setUp: () => void, delay: number): void {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => {
      this.timer = undefined
      setUp()
    }, delay)
  }

  begin(): void {
    this.count++
    this.setUp = true
  }

  end(): void {
    clearTimeout(this.timer)
    this.timer = undefined
    this.count++
    this.setUp = false
  }

  /** The callback, for as long as this try lasts. */
  guard<A extends unknown[]>(callback: (...values: A) => void): (...values: A) => void {
    const { count } = this
    return (...values) => {
      if (count === this.count) callback(...values)
    }
  }
}
