import { Graphics, Node } from '#engine'
import { fightTimers } from '../ticker/TimeMgr.ts'

/** A rectangle around the node's place, filled or as an outline; colours "#rrggbb" or "#rrggbbaa". */
export class Rect extends Node {
  readonly #graphics = this.use(Graphics)

  constructor() {
    super('Rect')
  }

  draw(width: number, height: number, color: string): void {
    this.#graphics.clear()
    this.#graphics.fillColor = color
    this.#graphics.fillRect(-width / 2, -height / 2, width, height)
  }

  drawLine(width: number, height: number, color: string, lineWidth = 1): void {
    const graphics = this.#graphics
    graphics.clear()
    graphics.fillColor = color
    graphics.strokeColor = color
    graphics.lineWidth = lineWidth
    graphics.strokeRect(-width / 2, -height / 2, width, height)
  }

  /** Ends the rectangle after so many milliseconds. */
  set autoDestroy(delay: number) {
    fightTimers.setTimeout(() => this.destroy(), delay)
  }
}
