import type { Drawing } from '#engine'

/** Blurs what a component shows, by so many units. */
export class Blur {
  constructor(shown: Drawing, size: number) {
    shown.effect = { kind: 'blur', amount: size }
  }
}
