import { Component, Label, type Node, RichText } from '#engine'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'

interface Options {
  /** Without it hours, minutes and seconds; `timeLeft.ts` has the other forms. */
  format?(secondsLeft: number): string
  /** Counts whole seconds only, as activities do: it reads 0 already while less than one is left. */
  roundDown?: boolean
  /** Called once, when the time is over. */
  ended?(): void
}

/** Lets a label or a rich text count down to a moment on the server's clock. */
export class Countdown extends Component {
  private readonly label = this.find('', RichText) ?? this.need('', Label)
  private end: number | undefined
  private options: Options = {}
  private shownSeconds = -1

  /** `end` is in milliseconds. Another call replaces the countdown that the label had. */
  static start(label: Node, end: number, options: Options = {}): Countdown {
    const countdown = label.get(Countdown) ?? label.use(Countdown)
    countdown.end = end
    countdown.options = options
    countdown.draw(countdown.secondsLeft)
    return countdown
  }

  static stop(label: Node): void {
    const countdown = label.get(Countdown)
    if (countdown) countdown.end = undefined
  }

  get secondsLeft(): number {
    const round = this.options.roundDown ? Math.floor : Math.ceil
    return Math.max(0, round(((this.end ?? 0) - UserModel.instance.servertime) / SECOND_MS))
  }

  override update(): void {
    if (this.end === undefined) return
    const seconds = this.secondsLeft
    if (seconds !== this.shownSeconds) this.draw(seconds)
    if (UserModel.instance.servertime < this.end) return
    this.end = undefined
    this.options.ended?.()
  }

  private draw(seconds: number): void {
    this.shownSeconds = seconds
    this.label.text = this.options.format?.(seconds) ?? DateUtil.secondsFormat(seconds)
  }
}
