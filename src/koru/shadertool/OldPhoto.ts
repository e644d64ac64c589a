import type { Drawing } from '#engine'
import { Fade } from './Fade.ts'

/** Lets what a component shows turn into an old photograph. */
export class OldPhoto extends Fade {
  constructor(shown: Drawing) {
    super(shown, 'oldPhoto')
  }

  /** Begins; it takes so many seconds. */
  set time(seconds: number) {
    this.grow(1, seconds)
  }
}
