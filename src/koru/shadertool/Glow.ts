import type { Drawing } from '#engine'

const SIZE = 0.5

/** Puts a light around what a component shows. */
export class Glow {
  constructor(shown: Drawing) {
    shown.effect = { kind: 'glow', amount: SIZE }
  }
}
