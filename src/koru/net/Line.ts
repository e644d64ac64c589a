import type { HttpRequest } from '#engine'
import { flog } from '../utils/flog.ts'
import { nextMoment } from './moments.ts'
import { Pending } from './Pending.ts'
import { Questions } from './Questions.ts'
import { askFor } from './reasons.ts'
import { type Call, LOGIN, Waiting } from './Waiting.ts'

/** What becomes of a request. */
export interface Outcome<T> {
  answered(reply: T): void
  /** There was no answer; or one that can't be read, and the server may well have done what was asked. */
  lost(unanswered: boolean): void
}

export const isOk = (status: number) => status >= 200 && status < 300
const isAnswer = (status: number) => isOk(status) || status === 500

/** Carries requests to the servers, and knows all that is under way. */
export class Line {
  readonly pending = new Pending()
  readonly waiting = new Waiting()
  readonly questions = new Questions()

  /** Sends the request; exactly one outcome follows, unless it is ended first. */
  exchange<T>(
    call: Call,
    request: HttpRequest,
    read: (text: string) => T,
    outcome: Outcome<T>,
    accepts = isAnswer,
  ): void {
    const { key, question, reason, count } = call
    // Only the last login counts: it ends the session of the one before, who must not be called back.
    if (key === LOGIN) this.end(one => one.key === LOGIN)
    this.questions.note(question)
    this.waiting.add(call)
    call.sent = nextMoment()
    this.pending.request(call, request, (status, text) => {
      this.questions.delete(question)
      let reply: T
      try {
        if (!accepts(status)) throw new Error(`HTTP ${status}`)
        reply = read(text)
      } catch (error) {
        flog.log('http error', error, key, count)
        this.waiting.remove(call)
        outcome.lost(!accepts(status))
        return
      }
      try {
        askFor(reason, () => outcome.answered(reply))
      } catch (error) {
        flog.log('http error', error)
        this.waiting.remove(call)
      }
    })
  }

  /** What is under way for these calls ends without an answer. */
  end(which: (call: Call) => boolean): void {
    this.pending.end(which)
    for (const { question } of this.waiting.forget(which)) this.questions.delete(question)
  }

  /** Nobody waits any more. */
  clear(): void {
    this.pending.end()
    this.waiting.clear()
    this.questions.clear()
  }
}
