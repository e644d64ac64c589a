import { isRecent } from '#utils/isRecent.ts'
import { flog } from '../utils/flog.ts'

/** The same question within this time is a double tap. */
const REPEAT_TIME_MS = 1000

/** When the questions that are under way were asked. They tell a double tap from a second question. */
export class Questions extends Map<string, number> {
  /** What was asked in the running turn of the event loop. */
  #askedNow = new Set<string>()

  note(question: string): void {
    this.set(question, Date.now())
    if (!this.#askedNow.size) queueMicrotask(() => this.#askedNow.clear())
    this.#askedNow.add(question)
  }

  /** Two windows may ask the same at one event; the taps of a player never fall into one turn of the event loop. */
  isDoubleTap(question: string): boolean {
    const repeated = isRecent(this.get(question) ?? 0, REPEAT_TIME_MS) && !this.#askedNow.has(question)
    if (repeated) flog.log('重复请求')
    return repeated
  }
}
