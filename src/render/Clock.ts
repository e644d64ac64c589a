import { stage } from '#engine'
import type { Screen } from './Screen.ts'

type Picture = Pick<Screen, 'draw' | 'sweep'>

/** Moves the stage with the time that passes and shows it. */
export class Clock {
  readonly #screen: Picture
  #last: number | undefined
  #passed = 0

  constructor(screen: Picture) {
    this.#screen = screen
  }

  /** Runs by itself. A hidden page gets no frames: time stands still there and goes on from where it stood. */
  run(): void {
    document.addEventListener('visibilitychange', () => {
      this.#last = undefined
    })
    const frame = (now: number) => {
      requestAnimationFrame(frame)
      const passed = this.#last === undefined ? 0 : (now - this.#last) / 1000
      this.#last = now
      this.#move(evened(passed))
    }
    requestAnimationFrame(frame)
  }

  /** By hand: whole frames, then one picture. */
  step(seconds: number): void {
    const frames = Math.round(seconds * stage.rate)
    for (let i = 0; i < frames; i++) stage.step()
    this.#show(seconds)
  }

  #move(seconds: number): void {
    stage.advance(seconds)
    this.#show(seconds)
  }

  #show(seconds: number): void {
    this.#screen.draw()
    this.#passed += seconds
    if (this.#passed < 1) return
    this.#passed = 0
    this.#screen.sweep()
  }
}

/** Displays are a little late or early: a frame that lasts about one of ours counts as exactly one. */
function evened(seconds: number): number {
  const frame = 1 / stage.rate
  return Math.abs(seconds - frame) < frame * 0.05 ? frame : seconds
}
