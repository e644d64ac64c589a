/*
 * Lets an effect grow on a drawing from 0 to an amount, timed by a `Course`; subclasses choose the
 * kind and call `grow`.
 */
import type { Drawing, Effect } from '#engine'
import { Course } from './Course.ts'

/** An effect that comes over what a component shows. */
export class Fade {
  readonly #shown: Drawing
  readonly #kind: Effect['kind']
  readonly #course: Course

  constructor(shown: Drawing, kind: Effect['kind']) {
    this.#shown = shown
    this.#kind = kind
    this.#course = new Course(shown)
  }

  protected grow(amount: number, seconds: number): void {
    this.#course.run(seconds, share => this.#show(amount * share))
  }

  /** Ends the effect. */
  restore(): void {
    // Without this, the next tick of a running course would bring the effect back.
    this.#course.stop()
    this.#show(0)
  }

  #show(amount: number): void {
    this.#shown.effect = { kind: this.#kind, amount }
  }
}
