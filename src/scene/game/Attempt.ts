import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'

/**
 * One try at a fight, from its set-up to its end. Loads and replies outlive a try that was given up: what they call back
 * goes through `guard`, so that it can't start or end a later fight.
 */
export class Attempt {
  private count = 0
  private timer: ReturnType<typeof setTimeout> | undefined
  private setUp = false
  /** Shows the question that still waits for its answer. */
  private question: (() => void) | undefined

  /** A fight is ordered, being prepared or running. */
  get underWay(): boolean {
    return this.setUp || this.timer !== undefined
  }

  /** Runs the set-up after a delay, on a timer of its own: the end of the fight before must not cancel it. */
  order(setUp: () => void, delay: number): void {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => {
      this.timer = undefined
      setUp()
    }, delay)
  }

  begin(): void {
    this.dropQuestion()
    this.count++
    this.setUp = true
  }

  end(): void {
    clearTimeout(this.timer)
    this.timer = undefined
    this.dropQuestion()
    this.count++
    this.setUp = false
  }

  /**
   * Asks the player how the try goes on. The end of an outage closes every alert unanswered, the loss of the guild every
   * window, which would leave him on a screen without buttons: the question then comes again.
   */
  ask(text: string, answer: (ok: boolean) => void): void {
    const answered = this.guard((ok: boolean) => {
      this.dropQuestion()
      answer(ok)
    })
    this.dropQuestion()
    this.question = () => TipMgr.alert(text, answered)
    this.question()
    MsgMgr.on('HIDE', this.askAgain, this)
  }

  /** An answered question closes, too, just before its answer is told. */
  private askAgain(closed: string): void {
    if (closed === UIEnums.ALERT) queueMicrotask(() => UIMgr.isShow(UIEnums.ALERT) || this.question?.())
  }

  private dropQuestion(): void {
    this.question = undefined
    MsgMgr.off('HIDE', this.askAgain, this)
  }

  /** The callback, for as long as this try lasts. */
  guard<A extends unknown[]>(callback: (...values: A) => void): (...values: A) => void {
    const { count } = this
    return (...values) => {
      if (count === this.count) callback(...values)
    }
  }
}
