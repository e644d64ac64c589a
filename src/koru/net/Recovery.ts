import { MsgMgr } from '../manager/MsgMgr.ts'
import { nextMoment } from './moments.ts'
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
 * Asks the game server for a sign of life. The answer also tells what has changed by the request that was asked first at
 * this moment, be it an earlier sign or something that was given up.
 */
type AskForSign = (asked: number, ended: (isAnswered: boolean) => void) => void

/** A request that waits for the line. */
interface Held {
  call: Call
  repeat(): void
  goOn(next: () => void): void
}

/**
 * What follows the loss of requests:
 *
 * 1. Each is repeated by itself, `maxRepeats` times.
 * 2. What a window needs to open, and whatever else must not get lost, is held from then on. All else is given up, and never
 *    done later.
 * 3. Signs of life are asked for until the server gives one.
 * 4. What is held is asked once more. Of what was given up, the client hears whether it had been done before, and what its
 *    lost answers have told.
 * 5. If a sign of life got lost, too, it was the line: all windows are brought up to date ("LINEBACK"). If none did, what
 *    was held fails for good when it gets lost once more. What was given up is dropped after more than `maxRepeats` losses.
 */
export class Recovery {
  maxRepeats = 0

  readonly #pending: Pending
  readonly #askForSign: AskForSign
  /** From the login to a game server until the return to the login screen. */
  #isInGame = false
  /** The search for a sign of life that is under way, and when it began. */
  #search: { asked: number } | undefined
  #held: Held[] = []
  /** When that was asked first which was given up -> how often that got lost although there is a line. */
  #givenUp = new Map<number, number>()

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
      if (call.reason === Reason.LOAD || call.lost) this.#held.push({ call, repeat, goOn: this.#pending.hold(call) })
      // a refresh that was asked during the search would have told no more than the sign of life will
      else if (call.reason === Reason.DEED || !this.#search || call.asked < this.#search.asked) {
        this.#givenUp.set(call.asked, 0)
      }
      this.#searchSign()
    }
  }

  /** The player repeats by hand what was given up. */
  takeUp(asked: number): void {
    this.#givenUp.delete(asked)
  }

  #searchSign(): void {
    if (this.#search) return
    const search = { asked: nextMoment() }
    this.#search = search
    let isOutage = false
    const ask = () => {
      if (this.#search !== search) return
      this.#askForSign(search.asked, isAnswered => {
        if (isAnswered) return this.#endSearch(isOutage)
        isOutage = true
        setTimeout(ask, RETRY_DELAY_MS)
      })
    }
    ask()
  }

  #endSearch(isOutage: boolean): void {
    this.#search = undefined
    const givenUp = [...this.#givenUp]
    this.#givenUp.clear()
    for (const [asked, losses] of givenUp) {
      // what always gets lost although there is a line is dropped
      if (losses <= this.maxRepeats) this.#catchUp(asked, isOutage ? losses : losses + 1)
    }
    for (const { call, repeat, goOn } of this.#held.splice(0)) {
      // who got lost once more although there was a line fails for good
      const hasFailed = !isOutage && call.count > this.maxRepeats
      goOn(hasFailed ? () => call.lost?.() : repeat)
    }
    if (isOutage) MsgMgr.emit('LINEBACK')
  }

  #catchUp(asked: number, losses: number): void {
    this.#askForSign(asked, isAnswered => {
      if (isAnswered) return
      this.#givenUp.set(asked, losses)
      this.#searchSign()
    })
  }
}
