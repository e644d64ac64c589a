import { MsgMgr } from '../manager/MsgMgr.ts'
import type { Pending } from './Pending.ts'
import { Reason } from './reasons.ts'
import type { Call } from './Waiting.ts'

declare module '#types' {
  interface Events {
    /** The game server answers again after a request was given up. */
    LINEBACK: []
  }
}

const RETRY_DELAY = 3000

/** What follows the loss of requests: they are repeated, and at last given up, until the line is back. */
export class Recovery {
  /** Up to which number of attempts a lost request is repeated by itself. */
  maxAttempts = 0
  /** A request was given up, and nothing was answered since. */
  isCutOff = false

  #lastAnswer = 0
  /** When those requests were asked first that were given up, though the server may have carried them out. */
  #givenUp = new Set<number>()
  #pending: Pending
  #catchUp: (asked: number) => void

  /** `catchUp` asks what became of the request that was asked at that moment. */
  constructor(pending: Pending, catchUp: (asked: number) => void) {
    this.#pending = pending
    this.#catchUp = catchUp
  }

  /** A request got lost that had been repeated `count` times. */
  hearLoss(call: Call, count: number, repeat: () => void): void {
    const { asked, reason, sent = 0 } = call
    // where others are answered meanwhile, it isn't the line
    const isWorthwhile = this.maxAttempts > 0 && reason === Reason.LOAD && this.#lastAnswer < sent
    if (count < this.maxAttempts || isWorthwhile) {
      this.#pending.later(call, RETRY_DELAY, repeat)
      return
    }
    this.isCutOff = true
    if (reason === Reason.DEED) this.#givenUp.add(asked)
  }

  hearAnswer({ asked }: Call, arrived: number): void {
    this.#lastAnswer = arrived
    this.#givenUp.delete(asked)
  }

  /** After an answer: what was missed during an outage is asked for. */
  endOutage(): void {
    if (!this.isCutOff) return
    this.isCutOff = false
    const all = [...this.#givenUp]
    this.#givenUp.clear()
    for (const asked of all) this.#catchUp(asked)
    MsgMgr.emit('LINEBACK')
  }

  /** Nothing of this login is of interest any more. */
  clear(): void {
    this.isCutOff = false
    this.#givenUp.clear()
  }
}
