import { tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { num } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'

/** Pixels a frame by which a fighter's speed along the ground shrinks, and by which his speed upwards falls. */
const FRICTION = 1
export const GRAVITY = 1
const PULL_SECONDS = 0.2
const DROP_SPEED = -30
/** A speed of 0 means at rest, so the top of an arc gets this one. */
const START_OF_FALL = -0.1

/** A speed along the ground one frame later. */
export function slowed(speed: number): number {
  return Math.abs(speed) > FRICTION ? speed - Math.sign(speed) * FRICTION : 0
}

/** The least speed upwards that reaches a height. */
export function getVyValue(height: number): number {
  let speed = 0
  for (let climb = 0; climb < height; climb += speed) speed += GRAVITY
  return speed
}

/** Pushes and pulls. They move a fighter whatever he is doing; speeds are pixels a frame. */
export class Knockback {
  readonly #fighter: RoleBase
  private _vx = 0
  private _vy = 0
  private bounceLength = 0
  private bounceIndex = 0
  /** The highest y of the current arc. */
  private bounceHeight = 0

  constructor(fighter: RoleBase) {
    this.#fighter = fighter
  }

  reset(): void {
    this._vx = 0
    this._vy = 0
  }

  /** A weaker push never cuts a stronger one short. */
  push(vx: number, vy: number): void {
    if (this.#fighter.vo.isImage) return
    if (Math.abs(vx) > Math.abs(this._vx)) this._vx = vx
    if (Math.abs(vy) <= Math.abs(this._vy)) return
    this._vy = vy
    this.bounceLength = DBMgr.bounce.length
    this.bounceIndex = 0
  }

  pull(x: number, y: number, delay: number): void {
    const fighter = this.#fighter
    if (fighter.vo.isImage) return
    fighter.idle()
    const release = () => {
      fighter.vo.hurtfly1 = false
      this._vy = DROP_SPEED
    }
    tween(fighter)
      .to(PULL_SECONDS, { x, y }, 'circIn')
      .call(() => fighter.timers.after(delay, release))
      .start()
  }

  update(): void {
    const fighter = this.#fighter
    if (this._vx !== 0) {
      fighter.x += this._vx
      this._vx = slowed(this._vx)
    }
    if (this._vy === 0) return
    fighter.y += this._vy
    if (fighter.y <= fighter.minY) this.#land()
    else {
      this._vy = this._vy - GRAVITY || START_OF_FALL
      if (this._vy < 0) this.bounceHeight = Math.max(this.bounceHeight, fighter.y)
    }
  }

  #land(): void {
    this.#fighter.y = this.#fighter.minY
    this.#fighter.updateHpBar()
    const kept = this.bounceIndex < this.bounceLength ? num(DBMgr.bounce[this.bounceIndex++]) / 10_000 : 0
    this.bounceHeight *= kept
    this._vy = this.#fighter.getVyValue(this.bounceHeight)
  }
}
