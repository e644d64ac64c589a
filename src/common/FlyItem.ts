import { Node, Sprite, tween } from '#engine'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { EnergyEffect } from './EnergyEffect.ts'
import { SktBase } from './SktBase.ts'

const ITEM_Z = 800
const STAR_SPEED = 0.3
/** Better items than this stand in a pillar of light when they have landed. */
const PLAIN_QUALITY = 3
const PILLAR_MS = 500
const PILLAR_END_MS = 200
/** The best quality that has a light of its own. */
const TOP_QUALITY = 5

/** An item that flies out of a fighter, bounces on the ground and stays there. */
export class FlyItem extends Node {
  readonly #icon = this.use(Sprite)
  #quality = 1
  #light: SktBase | undefined

  constructor() {
    super('FlyItem')
  }

  start({ icon, quality }: Pick<Row<'itemsDB'>, 'icon' | 'quality'>): void {
    this.#quality = Math.min(quality, TOP_QUALITY)
    this.#icon.src = `icon/${icon}`
    this.z = ITEM_Z
    this.#shine(SktBase.create('effect/XingGuang', false, this.#colorWord))
    if (this.#light) this.#light.skt.timeScale = STAR_SPEED

    const side = Math.random() > 0.5 ? 1 : -1
    const drift = Tool.getRandomNumber(20, 120)
    const peak = Tool.getRandomNumber(200, 400)
    const startX = this.x
    /** A point so far beyond where it first touches the ground. */
    const at = (beyond: number, y: number) => ({ x: startX + (drift + 80 + beyond) * side, y })
    tween<Node>(this)
      .to(1, { x: startX + drift * side, y: peak, angle: 130 }, 'cubicOut')
      .call(() => this.#shine(undefined))
      .to(0.3, { ...at(0, 0), angle: 359 }, 'cubicIn')
      .curve(0.3, at(0, 0), at(30, 70), at(60, 0))
      .curve(0.3, at(60, 0), at(70, 30), at(80, 0))
      .call(() => this.#land())
      .start()
  }

  get #colorWord(): string {
    return SceneModel.itemeffs[this.#quality] ?? ''
  }

  #land(): void {
    this.#showPillar(1, true)
    fightTimers.setTimeout(() => this.#showPillar(2, false), PILLAR_MS)
    fightTimers.setTimeout(() => {
      this.#shine(undefined)
      if (this.valid) new EnergyEffect().show(this.#quality, this)
    }, PILLAR_MS + PILLAR_END_MS)
  }

  #showPillar(phase: number, loop: boolean): void {
    if (!this.valid || this.#quality <= PLAIN_QUALITY) return
    this.#shine(SktBase.create('effect/GuangZhu', loop, `${this.#colorWord}_${phase}`, !loop))
  }

  /** Puts a light in the place of the one before. */
  #shine(light: SktBase | undefined): void {
    this.#light?.recovery()
    this.#light = light && this.add(light)
  }
}
