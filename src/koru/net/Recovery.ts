import { MsgMgr } from '../manager/MsgMgr.ts'
import type { Pending } from './Pending.ts'
import { Reason } from './reasons.ts'
import type { Call } from './Waiting.ts'

declare module '#types' {
  interface Events {
    /** The game server answers again after an outage. */
    LINEBACK: []
  }
}

const RETRY_DELAY_MS = 3000

/**
 * Asks the game server for a sign of life; `lost` runs where there is none. With `about`, the answer also tells what became
 * of the request that was asked first at this moment.
 */
type AskForSign = (lost: () => void, about?: number) => void

/** A request that waits for the line. */
interface Held {
  /** It got lost although there was a line: once more, and it is given up. */
  isLastTry: boolean
  goOn(next: () => void): void
  repeat(): void
  giveUp(): void
}

/**
 * What follows the loss of requests. Each is repeated by itself, `maxRepeats` times. After that signs of life are asked for
 * until the server answers anything. If one of them got lost, it was the line: then all windows are brought up to date. If
 * not, only this request fails.
 *
 * Meanwhile what a window needs to open, and whatever else must not get lost, waits and is asked once more. What else the
 * player did is given up, and never done later; but the client hears whether it had been done before.
 */
export class Recovery {
  maxRepeats = 0

  readonly #pending: Pending
  readonly #askForSign: AskForSign
  /** From the login to a game server until the return to the login screen. */
  #isInGame = false
  /** The search for an answer that is under way. */
  #search: { isOutage: boolean } | undefined
  #held: Held[] = []
  /** When the deeds that were given up were asked first. */
  #givenUp = new Set<number>()

  constructor(pending: Pending, askForSign: AskForSign) {
    this.#pending = pending
    this.#askForSign = askForSign
  }

  /** A game server has let the player in. */
  begin(): void {
    this.#isInGame = true
  }

  /** The player is back on the login screen, and nothing of his login is of interest any more. */
  end(): void {
    this.#isInGame = false
    this.#search = undefined
    this.#held = []
    this.#givenUp.clear()
  }

  /** A request got no answer. */
  hearLoss(call: Call, repeat: () => void): void {
    if (call.count < this.maxRepeats) this.#pending.later(call, RETRY_DELAY_MS, repeat)
    else if (this.#isInGame) {
      if (call.reason === Reason.LOAD || call.lost) this.#hold(call, repeat)
      else if (call.reason === Reason.DEED) this.#givenUp.add(call.asked)
      this.#searchAnswer()
    }
  }

  #hold(call: Call, repeat: () => void): void {
    const isLastTry = call.count > this.maxRepeats
    this.#held.push({ isLastTry, goOn: this.#pending.hold(call), repeat, giveUp: () => call.lost?.() })
  }

  /** The player repeats by hand what was given up. */
  takeUp(asked: number): void {
    this.#givenUp.delete(asked)
  }

  #searchAnswer(): void {
    if (this.#search) return
    const search = { isOutage: false }
    this.#search = search
    const ask = () => {
      if (this.#search !== search) return
      this.#askForSign(() => {
        search.isOutage = true
        setTimeout(ask, RETRY_DELAY_MS)
      })
    }
    ask()
  }

  #askAbout(asked: number): void {
    this.#askForSign(() => {
      this.#givenUp.add(asked)
      this.#searchAnswer()
    }, asked)
  }

  /** The game server has answered something. */
  hearAnswer(): void {
    if (!this.#search) return
    const { isOutage } = this.#search
    this.#search = undefined
    const givenUp = [...this.#givenUp]
    this.#givenUp.clear()
    for (const asked of givenUp) this.#askAbout(asked)
    for (const { isLastTry, goOn, repeat, giveUp } of this.#held.splice(0)) {
      goOn(isLastTry && !isOutage ? giveUp : repeat)
    }
    if (isOutage) MsgMgr.emit('LINEBACK')
  }
}
