import type { Drawing } from '#engine'
import { Fade } from './Fade.ts'

/** Takes the colours from what a component shows. */
export class Saturation extends Fade {
  constructor(shown: Drawing) {
    super(shown, 'saturation')
  }

  /** Goes within so many seconds to `value`: 1 is without colour, below 0 more colourful than it was. */
  adjust(value: number, seconds: number): void {
    this.grow(value, seconds)
  }
}
