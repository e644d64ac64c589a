/*
 * Drives two bars of a boss: a timer that shrinks as a rage clock runs down, and a gauge filled by
 * a ratio that its caller passes. bossAngry and bossAngry2 show them and keep the clocks, update
 * hides a bar whose clock has ended, and clear drops both. Filling the gauge hides the timer.
 */
import { type Node, Skeleton, Sprite, stopTweens, tween } from '#engine'
import type { Row } from '#model/db.ts'
import { GameTool } from '#utils/GameTool.ts'
import { fromRight } from './screen.ts'

/** The clock of a rage effect, in seconds. */
export interface Rage {
  readonly passtime: number
  readonly interval: number
}

const LENGTH = 308
const FILL_SECONDS = 0.2

/** Under a boss's bar: the time until he rages, or the rage that he gathers. */
export class RageBars {
  readonly #timer: Node
  readonly #gauge: Node
  /**
   * Kept by reference and not advanced here, so the bar moves only as the owner raises passtime on
   * this same object.
   */
  _angryvo: Rage | undefined
  _angryvo2: Rage | undefined
  #animation = ''

  constructor(top: Node) {
    this.#timer = top.need('angry')
    this.#gauge = top.need('angry2')
  }

  reset(): void {
    this.clear()
    this.#timer.x = fromRight(240)
    this.#gauge.x = fromRight(240)
  }

  clear(): void {
    this.#timer.active = false
    this.#gauge.active = false
    this.#gauge.need('buffNode').clear()
    this._angryvo = undefined
    this._angryvo2 = undefined
  }

  bossAngry(rage: Rage): void {
    this._angryvo = rage
    this.#timer.active = true
    this.#timer.need('bar').width = LENGTH
  }

  /** Without a rage effect it hides the bar. */
  bossAngry2(ratio = 0, effect?: Row<'SkillEffectDB'>, shown = true, stacks = 1, rage?: Rage): void {
    if (!rage) {
      this.#gauge.active = false
      return
    }
    if (!this.#gauge.active) {
      this.#gauge.active = true
      // Forgetting the last animation makes the check below start one again when the gauge
      // reappears.
      this.#animation = ''
      this._angryvo2 = rage
    }
    const animation = ratio >= 1 ? 'animation2' : 'animation1'
    if (animation !== this.#animation) this.#gauge.need('spine', Skeleton).setAnimation(0, animation, true)
    this.#animation = animation
    const bar = this.#gauge.need('progress', Sprite)
    // A tween still running from the last call would pull the fill towards its old ratio.
    stopTweens(bar)
    tween(bar).to(FILL_SECONDS, { fill: ratio }).start()
    this.#timer.active = false
    if (effect)
      GameTool.addHpbuff(
        shown,
        this.#gauge.need('buffNode'),
        effect,
        `buff${effect.id}`,
        stacks,
        'vfxBigBuffIcon',
        true,
      )
  }

  update(dt: number): void {
    const timer = this._angryvo
    // With 3 of 12 seconds passed the width is 308 * 0.75 = 231; past the interval it stays at 0.
    if (timer) this.#timer.need('bar').width = LENGTH * Math.max(0, 1 - timer.passtime / timer.interval)
    if (isOver(timer, dt)) {
      this.#timer.active = false
      this._angryvo = undefined
    }
    if (isOver(this._angryvo2, dt)) {
      this.#gauge.active = false
      this._angryvo2 = undefined
    }
  }
}

/**
 * Looks one dt ahead: at passtime 9.99, interval 10 and dt 0.02 the clock counts as over.
 */
const isOver = (rage: Rage | undefined, dt: number) => rage !== undefined && rage.passtime + dt >= rage.interval
