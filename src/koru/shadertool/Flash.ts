import type { Skeleton, Sprite } from '#engine'
import { Course } from './Course.ts'

/** Lets a picture or a figure flash up when it is hit. */
export class Flash {
  readonly #shown: Sprite | Skeleton
  readonly #course: Course
  readonly #strength: number

  /** `strength` is how much of it the flash covers at its height. */
  constructor(shown: Sprite | Skeleton, strength = 1) {
    this.#strength = strength
    this.#shown = shown
    this.#course = new Course(shown)
  }

  /** Starts a flash of so many seconds: up until half of them, then down again. */
  set duration(seconds: number) {
    this.#course.run(seconds, share => {
      this.#shown.flash = this.#strength * (1 - Math.abs(1 - 2 * share))
    })
  }

  /** Ends the flash. */
  restore(): void {
    this.#course.stop()
    this.#shown.flash = 0
  }
}
