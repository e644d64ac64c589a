import type { Drawing } from '#engine'

/** Burns what a component shows away, spot by spot. */
export class Dissolve {
  readonly #shown: Drawing

  constructor(shown: Drawing) {
    this.#shown = shown
    this.time = 0
  }

  /** How much is gone: from 0 for nothing to 1 for all. */
  set time(share: number) {
    this.#shown.effect = { kind: 'dissolve', amount: share }
  }
}
