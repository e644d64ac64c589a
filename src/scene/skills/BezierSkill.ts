/*
 * Throws a skill object along a curve at the nearest enemy that can be hit. `init` fixes the
 * start, control point, end and flight time once; `update` then reads the place on the curve from
 * `_passtime`, which the base class advances, and strikes at intervals on the way. The flight ends
 * at the ground, when the object is lost, or through `hurtEnd`, where a bouncing lob sets `ending`
 * and leaves its movement to tweens.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { Node, type Point, Skeleton, tween } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { int, num } from '#utils/num.ts'
import { fightersIn } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { ObjectKind } from './kinds.ts'
import { SkillBase } from './SkillBase.ts'

/** Seconds between two strikes, and between two ghosts of the trail. */
const STRIKE_GAP = 0.1
const GHOST_GAP = 0.05
const GHOST_SECONDS = 0.3
/** How far it flies without anybody to aim at. */
const BLIND_THROW = 500
/** `vfxAttackPos`. */
const AIM_AT = { head: 1, feet: 3 }
const ORIGIN = { x: 0, y: 0 }

/** A projectile that flies in an arc to the nearest enemy. */
export class BezierSkill extends SkillBase {
  #arc: [start: Point, control: Point, end: Point] = [ORIGIN, ORIGIN, ORIGIN]
  #seconds = 1
  #direction = 1
  #sinceStrike = 0
  #sinceGhost = 0

  static create(): BezierSkill {
    return ObjectPool.shift<BezierSkill>('BezierSkill') ?? new BezierSkill()
  }

  override init(skill: SkillRow, visual: SkillVFXRow, caster: RoleBase): void {
    super.init(skill, visual, caster)
    const layer = this.enemyLayer
    if (!layer) {
      this.destroy()
      return
    }
    this.#direction = caster.facing
    const start = { x: this.x, y: this.y }
    const end = this.#aim(fightersIn(layer))
    const control = { x: (start.x + end.x) / 2, y: num(this.param(2)) }
    this.#arc = [start, control, end]
    // The speed is measured along the two straight legs, not the curve. From (0, 100) over (300,
    // 500) to (600, 100) each leg is 500, so a `param(0)` of 1000 gives 1 second.
    this.#seconds = (distance(start, control) + distance(control, end)) / num(this.param(0))
  }

  #aim(fighters: readonly RoleBase[]): Point {
    const { source } = this
    const [nearest] = fighters
      .filter(fighter => this.canHit(fighter))
      .sort((a, b) => distance(a, source) - distance(b, source))
    // With nobody to hit it aims at the ground ahead: from x 800 with a direction of -1, at (300,
    // 0).
    if (!nearest) return { x: this.x + BLIND_THROW * this.#direction, y: 0 }
    const spot = int(this.base.vfxAttackPos)
    if (spot === AIM_AT.head) return { x: nearest.x, y: nearest.y + nearest.realHeight }
    return { x: nearest.x, y: spot === AIM_AT.feet ? nearest.y : nearest.hurty }
  }

  override update(dt: number): void {
    if (!this.valid) return
    if (this.param(3) === '1') this.#leaveTrail(dt)
    if (this.ending) return
    super.update(dt)
    const [start, control, end] = this.#arc
    const next = Tool.bessel(this._passtime / this.#seconds, start.x, start.y, control.x, control.y, end.x, end.y)
    // Must come before `place`, as it needs the step from the old point to the new one. A step
    // angle of -170 becomes 190, and 10 for an object thrown left.
    this.angle = ((Tool.getTwoPointAngle(this, next) + 360) % 360) - (this.#direction < 0 ? 180 : 0)
    this.place(next.x, next.y)
    this.#sinceStrike += dt
    if (this.#sinceStrike > STRIKE_GAP) {
      this.#sinceStrike = 0
      this.checkAtk()
    }
    // An arc that is too flat to come down would fly for ever.
    const lost = Math.abs(this.x - end.x) > Math.abs(end.x - start.x) + BLIND_THROW
    // A bounce begun in `hurtEnd` must play out, hence the test of `ending`. `!(y > 0)` also ends
    // a flight whose height is NaN.
    if (!this.ending && (lost || !(this.y > 0))) this.destroy()
  }

  #leaveTrail(dt: number): void {
    this.#sinceGhost += dt
    if (this.#sinceGhost < GHOST_GAP || !this.parent) return
    this.#sinceGhost = 0
    const ghost = this.parent.add(new Node('ghost'))
    ghost.use(Skeleton, { data: this.skt.data }).setAnimation(0, this.skt.animation ?? '', true)
    const { x, y, scaleX, scaleY, angle, opacity } = this
    Object.assign(ghost, { x, y, scaleX, scaleY, angle, opacity })
    ghost.showLike(this)
    tween(ghost)
      .to(GHOST_SECONDS, { opacity: 0 })
      .call(() => ghost.destroy())
      .start()
  }

  /**
   * The base version would destroy a looping lob when its animation completes; here the flight
   * decides.
   */
  protected override completeHandler(): void {}

  override hurtEnd(): void {
    if (this.kind !== ObjectKind.BouncingLob) this.destroy()
    else if (!this.ending) this.#bounceOff()
  }

  /** Back from what it hit, in three ever smaller hops. */
  #bounceOff(): void {
    // Stops `update` from placing it, and a second hit from starting another bounce.
    this.ending = true
    this.skt.setEventListener(undefined)
    const back = -this.#direction
    const way = int(this.param(3)) * back
    const height = this.y + 100
    const from = { x: this.x, y: this.y }
    // The hops take 0.6, 0.3 and 0.1 of the way: thrown right and hitting at x 500 with a
    // `param(3)` of 100, it lands at 440, 410 and 400.
    const first = { x: from.x + 0.6 * way, y: 0 }
    const second = { x: first.x + 0.3 * way, y: 0 }
    const last = { x: second.x + 0.1 * way, y: 0 }
    tween<Node>(this).to(0.2, { angle: 70 }).start()
    tween(this)
      .curve(0.3, from, { x: from.x + 50 * back, y: height }, first)
      .curve(0.3, first, { x: first.x + 25 * back, y: height / 2 }, second)
      .curve(0.1, second, { x: first.x + 15 * back, y: height / 10 }, last)
      .call(() => this.destroy())
      .start()
  }
}

function distance(from: Point, to: Point): number {
  return Tool.getDis(from.x, from.y, to.x, to.y)
}
