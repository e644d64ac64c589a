import { SpriteNumber } from '#common/SpriteNumber.ts'
import type { Node } from '#engine'

/** From this second on the digits are red. */
const WARNING = 20
const DIGIT_WIDTH = 22

/** The seconds that are left of the fight. */
export class Countdown {
  readonly _cd = SpriteNumber.create()

  constructor(top: Node) {
    top.add(this._cd).place(0, 8)
  }

  prepare(): void {
    this.#useDigits('wz_zhandou_djshuang')
  }

  show(seconds: number): void {
    if (seconds === WARNING) this.#useDigits('wz_zhandou_djshong')
    this._cd.value = Math.floor(Math.max(0, seconds))
  }

  clear(): void {
    this._cd.erase()
  }

  #useDigits(sheet: string): void {
    this._cd.sheet2('ui/game', sheet, '0123456789', DIGIT_WIDTH)
  }
}
