/*
 * Moves a projectile sideways and looks at intervals for enemies to strike. A plain flight goes
 * straight; a homing one climbs or sinks towards its target and strikes once level with it. A
 * whirl goes through four steps: `completeHandler` leads from opening to flying, the first strike
 * to grinding, and the end of `param(2)` to closing, whose animation ends it. `update` also drops
 * whatever has gone too far from where it began.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { intersects } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { int, num } from '#utils/num.ts'
import { fightersIn } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { castDirection } from './behaviours.ts'
import { ObjectKind } from './kinds.ts'
import { LEAST_REACH, SkillBase } from './SkillBase.ts'

/** Seconds between two looks for somebody to hit. */
const TEST_GAP = 0.05
const MAX_FLIGHT = 1600

type WhirlStep = 'opening' | 'flying' | 'grinding' | 'closing'

/** A projectile. It strikes when it meets an enemy, never by the events of its animation. */
export class FlySkill extends SkillBase {
  /** Pixels a second; negative to the left. */
  #speed = 0
  #startX: number | undefined
  #sinceTest = 0
  #struck = false
  #whirl: WhirlStep = 'opening'
  /** How far over its target's feet a homing one aims. */
  #aimHeight = 0

  static create(): FlySkill {
    return ObjectPool.shift<FlySkill>('FlySkill') ?? new FlySkill()
  }

  override init(skill: SkillRow, visual: SkillVFXRow, caster: RoleBase): void {
    super.init(skill, visual, caster)
    this.#speed = int(this.param(this.#isWhirl ? 1 : 0)) * castDirection(caster)
    this.#aimHeight = int(String(visual.vfxAttackPos).split('|')[1])
    // Has to follow `super.init`, which installs the listener; strikes come from the collision
    // tests instead.
    this.skt.setEventListener(undefined)
  }

  get #isWhirl(): boolean {
    return this.kind === ObjectKind.Whirl
  }

  protected override get minW(): number {
    return this.base.bulletSize?.[0] ?? LEAST_REACH
  }

  protected override get minH(): number {
    return this.base.bulletSize?.[1] ?? LEAST_REACH
  }

  override update(dt: number): void {
    if (!this.valid) return
    super.update(dt)
    this.#startX ??= this.x
    if (this.#isWhirl) this.#updateWhirl(dt)
    else this.#updateFlight(dt)
    const way = this.x - this.#startX
    if (way > MAX_FLIGHT || way <= -MAX_FLIGHT) this.destroy()
  }

  #updateFlight(dt: number): void {
    const aim = this.kind === ObjectKind.Homing && this.target?.valid ? this.target : undefined
    if (aim) this.#steer(aim, this.#speed * dt)
    else this.x += this.#speed * dt
    this.#sinceTest += dt
    if (this.#sinceTest <= TEST_GAP) return
    this.#sinceTest = 0
    // A homing one skips the box test in `#meetsAnybody`, so it must first draw level: at speed
    // -800, x 500 and a target at 480 give -16000, so not yet.
    if (!aim || (this.x - aim.x) * this.#speed >= 0) this.#testCollision()
    if (this.kind === ObjectKind.Wave && this.isFars()) this.destroy()
  }

  #steer(aim: RoleBase, step: number): void {
    const share = step / (aim.x - this.x)
    // Level with him or past him it flies straight on.
    const rise = share > 0 && share < Number.POSITIVE_INFINITY ? aim.y + this.#aimHeight * aim.scaleY - this.y : 0
    // A step of 10 with 100 to go and 50 to rise climbs 5. `rise &&` keeps 0 times a share of
    // -Infinity or NaN from making the height NaN.
    const climb = rise && rise * Math.min(share, 1)
    this.place(this.x + step, this.y + climb)
    if (step) this.angle = (Math.atan(climb / step) * 180) / Math.PI
  }

  #updateWhirl(dt: number): void {
    if (this.#whirl === 'opening') return
    this.#sinceTest += dt
    if (this.#sinceTest >= num(this.param(6)) / 1000) {
      this.#sinceTest = 0
      this.#testCollision()
    }
    if (this.#whirl === 'grinding') {
      // Applied in every grinding frame: a value of 1 stops it at the first, 0 leaves its speed.
      this.#speed *= 1 - int(this.param(4))
      if (this.valid && this.hasLasted(2)) {
        this.#whirl = 'closing'
        this.playParam(5, false)
      }
    }
    this.x += this.#speed * dt
  }

  #testCollision(): void {
    // One that neither whirls nor pierces strikes once and goes at the next test, if `hurtEnd`
    // hasn't ended it before.
    const spent = this.#struck && !this.#isWhirl && this.base.isPierce !== 1
    const layer = this.enemyLayer
    if (spent || !layer || !this.parent) this.destroy()
    else if (this.#meetsAnybody(fightersIn(layer))) this.#strike()
  }

  #meetsAnybody(fighters: readonly RoleBase[]): boolean {
    const reach = this.atkrect
    for (const fighter of fighters) {
      if (this.canHit(fighter) && (this.kind === ObjectKind.Homing || intersects(fighter.hitrect, reach))) return true
    }
    return false
  }

  #strike(): void {
    // Emptied so that a whirl's next strike may choose the same fighters again.
    if (this.#isWhirl) this.exclude = []
    MsgMgr.emit('EXESKILL', this.data.skillID, this.source, this, undefined, this.#struck && !this.#isWhirl)
    this.#struck = true
    if (!this.#isWhirl || this.#whirl !== 'flying') return
    this.#whirl = 'grinding'
    // From here `hasLasted(2)` counts the time of grinding, not that since the cast.
    this._passtime = 0
  }

  /** Whether it has passed the rearmost enemy. */
  isFars(): boolean {
    const layer = this.enemyLayer
    if (!layer) return true
    const enemies = fightersIn(layer).filter(fighter => fighter.camp !== this.source.camp && !fighter.isDie)
    // With enemies at 900 and 1100 on the right, it has passed them at 1100. `every` holds for an
    // empty list, so the length check keeps it flying when there are no enemies.
    return enemies.length > 0 && enemies.every(enemy => (enemy.isOwn ? this.x <= enemy.x : this.x >= enemy.x))
  }

  override hurtEnd(): void {
    if (!this.#isWhirl) this.destroy()
  }

  protected override completeHandler(): void {
    if (!this.#isWhirl) return
    if (this.#whirl === 'closing') this.destroy()
    else if (this.#whirl === 'opening') {
      this.#whirl = 'flying'
      this.playParam(3, true)
    }
  }
}
