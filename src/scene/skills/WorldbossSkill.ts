/*
 * Keeps one object for many casts: `playAtk` swaps skill and animation, the base class returns to
 * the loop after each, and `playEnd` lets the closing animation finish it.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { int } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'
import { SkillBase } from './SkillBase.ts'

/** The world boss's standing attack: one object, which plays each of his casts in turn. */
export class WorldbossSkill extends SkillBase {
  static readonly NAME = 'WorldbossSkill'

  static create(): WorldbossSkill {
    return new WorldbossSkill()
  }

  override init(skill: SkillRow, visual: SkillVFXRow, caster: RoleBase): void {
    super.init(skill, visual, caster)
    this.name = WorldbossSkill.NAME
    this.target = caster
    this.follows = int(this.param(0)) === 1
  }

  playAtk(skill: SkillRow, animation: string): void {
    if (this.ending) return
    // The animation's cues read `data` when they strike, so it must be changed before the new
    // animation plays.
    this.data = skill
    this.skt.setAnimation(0, animation, false)
  }

  playEnd(): void {
    this.ending = true
    this.playParam(5, false)
  }

  override update(dt: number): void {
    super.update(dt)
    // Whole seconds here, not milliseconds as in `hasLasted`; 0 sets no limit.
    const seconds = int(this.param(1))
    if (!this.ending && seconds > 0 && this._passtime >= seconds) this.playEnd()
  }
}
