/*
 * Turns a tapped race to the top and reports the change. `race` is set as the turn begins, before
 * `changed` runs, so the callback reads the new choice while the wheel is still moving.
 */
import { type Node, Sprite, stopTweens, tween } from '#engine'
import { numberOf } from '../looks.ts'

const RACE_WORDS = ['shen', 'xian', 'ren', 'yao', 'gui', 'mo']
const STEP = { angle: 60, seconds: 0.1 }

/**
 * Races count from 1 and the words from 0: race 3 gives `mark_ren`.
 */
export const raceMarkOf = (race: number) => `ui/chouka1#mark_${RACE_WORDS[race - 1]}`

/** Six races on a wheel, which turns the chosen one to the top. */
export class RaceWheel {
  race = 1
  readonly #wheel: Node
  readonly #mark: Sprite

  constructor(panel: Node, changed: () => void) {
    this.#wheel = panel.need('wheel')
    this.#mark = panel.need('mark', Sprite)
    for (const button of this.#wheel.children) {
      button.on('touchend', () => {
        if (numberOf(button) === this.race) return
        this.#turnTo(numberOf(button))
        changed()
      })
    }
  }

  /** The buttons turn the other way, and so stay upright. */
  #turnTo(race: number): void {
    // Time grows with the difference of the numbers, not with the shorter way round: from 1 to 4
    // takes 0.3 seconds and ends at 180 degrees, from 1 to 6 takes 0.5 and ends at 300.
    const seconds = STEP.seconds * Math.abs(race - this.race)
    const angle = STEP.angle * (race - 1)
    this.race = race
    // A tap during a turn must stop the running tweens, or old and new ones would pull at the same
    // angles.
    for (const node of [this.#wheel, ...this.#wheel.children]) stopTweens(node)
    for (const button of this.#wheel.children) tween(button).to(seconds, { angle }).start()
    tween(this.#wheel)
      .to(seconds, { angle: -angle })
      .call(() => {
        // The mark changes when the wheel has arrived.
        this.#mark.src = raceMarkOf(race)
      })
      .start()
  }
}
