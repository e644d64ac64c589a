/*
 * Shows a kill count for a moment, then lets its pieces drift apart and fade. A count that comes
 * during the entrance waits in a queue, which is worked off one entrance at a time; a later one
 * replaces the banner at once and restarts its time on show.
 */
import { Node, Sprite, stopTweens, tween } from '#engine'
import { Flash } from '#koru/shadertool/Flash.ts'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import type { TimerId } from '#koru/ticker/TimeMgr.ts'

/** Seconds in which it comes in, and leaves. */
const TURN_SECONDS = 0.1
const SHOWN_MS = 1300

class Piece extends Node {
  readonly #sprite = this.use(Sprite)
  readonly #flash = new Flash(this.#sprite)

  show(frame: string, x: number, y: number): void {
    // A piece may still be leaving; that tween would move and fade it, and the units' one would
    // hide the banner.
    stopTweens(this)
    this.#sprite.src = `ui/game#${frame}`
    this.opacity = 255
    this.place(x, y)
    this.#flash.duration = TURN_SECONDS
  }
}

/** The banner that counts a hero's kills: purple, then orange, then red. */
export class KillNum extends Node {
  readonly #back = this.add(new Piece('back'))
  readonly #word = this.add(new Piece('word'))
  readonly #units = this.add(new Piece('units'))
  readonly #tens = this.add(new Piece('tens'))
  readonly #timers = this.use(Lifetime)
  /** Counts that came while another was coming in. */
  readonly #waiting: number[] = []
  #entering = false
  #hideTimer: TimerId | undefined

  constructor() {
    super('KillNum')
    this.active = false
  }

  show(count: number): void {
    if (this.#entering) {
      this.#waiting.push(count)
      return
    }
    this.#entering = true
    // Otherwise the previous count's timer would send this one away early.
    this.#timers.cancel(this.#hideTimer)
    this.active = true
    this.#write(count)
    this.scale = 0.5
    tween<Node>(this)
      .to(TURN_SECONDS, { scale: 1 })
      .call(() => this.#showNext())
      .start()
    this.#hideTimer = this.#timers.after(SHOWN_MS, () => this.#leave())
  }

  #write(count: number): void {
    const color = count <= 2 ? 'zi' : count <= 4 ? 'cheng' : 'hong'
    const letters = `wz_liansha_${color}`
    // 12 gives "1" for the tens and "2" for the units; 7 leaves second undefined.
    const [first, second] = String(count)
    this.#back.show(`dk_liansha_${color}`, 0, 0)
    this.#word.show(`${letters}sha`, 12, 20)
    this.#tens.active = second !== undefined
    if (second === undefined) this.#units.show(letters + first, -22, 10)
    else {
      this.#units.show(letters + second, -16, 14)
      this.#tens.show(letters + first, -45, 10)
    }
  }

  #showNext(): void {
    // Must come before show, which would otherwise put the count back in the queue.
    this.#entering = false
    const next = this.#waiting.shift()
    if (next !== undefined) this.show(next)
  }

  #leave(): void {
    for (const piece of this.children) {
      const way = piece === this.#back ? 1 : -1
      tween(piece)
        .to(TURN_SECONDS, { x: piece.x + 50 * way, y: piece.y + 20 * way, opacity: 0 })
        .call(() => {
          // The units are shown for every count, the tens are not, so their end stands for all.
          if (piece === this.#units) this.active = false
        })
        .start()
    }
  }
}
