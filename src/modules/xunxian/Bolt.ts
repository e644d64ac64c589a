import { SktBase } from '#common/SktBase.ts'

/** Far enough to be past the guard. */
const REACH = 130

/** A projectile that only has to be seen. */
export class Bolt extends SktBase {
  readonly #speed: number
  #way = 0

  constructor(speed: number) {
    super()
    this.#speed = speed
  }

  update(dt: number): void {
    if (!this.valid) return
    const step = this.#speed * dt
    this.x += step
    this.#way += step
    if (this.#way > REACH) this.recovery()
  }
}
