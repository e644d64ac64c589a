/** Damage that one of the endless bars stands for. */
const EXTRA_BAR_DAMAGE = 10_000_000
const COLORS = 5

interface Shown {
  /** Which of the two fills is filling, 1 or 2; the other lies full below it, but for within the targets. */
  filling: 1 | 2
  share: number
  /** The colour that has just been taken by the filling one. */
  color?: number
  /** What the damage is measured against; none beyond the last target. */
  target?: number
}

/** The trial's damage bar: from target to target, then one bar after the other without end. */
export class DamageBars {
  readonly #targets: readonly number[]
  #filling: 1 | 2 = 2
  #completed = 0
  #color = 2

  constructor(targets: readonly number[]) {
    this.#targets = targets
  }

  at(damage: number): Shown {
    const next = this.#targets.findIndex(target => damage <= target)
    if (next >= 0) {
      const [low, target] = [this.#targets[next - 1] ?? 0, this.#targets[next]!]
      return { filling: 1, share: (damage - low) / (target - low), target }
    }
    const beyond = damage - (this.#targets.at(-1) ?? 0)
    const share = beyond / EXTRA_BAR_DAMAGE - this.#completed
    if (share <= 1) return { filling: this.#filling, share }
    this.#completed++
    this.#filling = this.#filling === 1 ? 2 : 1
    this.#color = (this.#color % COLORS) + 1
    return { filling: this.#filling, share: share - 1, color: this.#color }
  }
}
