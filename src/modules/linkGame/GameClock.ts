import { Component, Label, type Node, tween } from '#engine'

const BAR_WIDTH = 515
/** Where the flame burns as long as the bar is full. */
const FLAME_X = 118
/** From here on the clock looks different and its number beats. */
const LAST_SECONDS = 5
const BEAT = { seconds: 0.1, scale: 1.5 }

/** The time that is left in the link game, as a fuse that burns down. */
export class GameClock extends Component {
  private readonly flame = this.need('flame')
  private readonly label = this.need('time', Label)
  private limit = 0
  private passed = 0
  private isRunning = false
  private ended = (): void => {}

  /** Sets it to a time in seconds, and doesn't start it yet. */
  reset(limit: number, ended: () => void): void {
    this.limit = limit
    this.passed = 0
    this.ended = ended
    this.flame.active = true
    this.stop()
    this.draw()
  }

  run(): void {
    this.isRunning = true
  }

  stop(): void {
    this.isRunning = false
  }

  override update(dt: number): void {
    if (!this.isRunning) return
    this.passed = Math.min(this.limit, this.passed + dt)
    this.draw()
    if (this.passed < this.limit) return
    this.stop()
    this.flame.active = false
    this.ended()
  }

  private draw(): void {
    const width = BAR_WIDTH * (1 - this.passed / (this.limit || 1))
    const secondsLeft = this.limit - Math.floor(this.passed)
    const isEnding = secondsLeft <= LAST_SECONDS
    this.drawBar(this.need('exp1'), width, !isEnding)
    this.drawBar(this.need('exp2'), width, isEnding)
    this.flame.x = FLAME_X - (BAR_WIDTH - width)
    if (this.label.text === `${secondsLeft}`) return
    this.label.text = `${secondsLeft}`
    if (isEnding) tween(this.label.node).to(BEAT.seconds, { scale: BEAT.scale }).to(BEAT.seconds, { scale: 1 }).start()
  }

  private drawBar(bar: Node, width: number, isShown: boolean): void {
    bar.width = width
    bar.active = isShown
  }
}
