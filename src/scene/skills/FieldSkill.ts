/*
 * Registers a field once the base object is set up, and removes it when the milliseconds of
 * `param(3)` are over, with a closing animation if one is named.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import type { RoleBase } from '../RoleBase.ts'
import { SkillBase } from './SkillBase.ts'

/** Lays a field on the ground for a time; passive skills ask who stands in it. */
export class FieldSkill extends SkillBase {
  static create(): FieldSkill {
    return ObjectPool.shift<FieldSkill>('FieldSkill') ?? new FieldSkill()
  }

  override init(skill: SkillRow, visual: SkillVFXRow, caster: RoleBase): void {
    super.init(skill, visual, caster)
    this.addField()
  }

  protected override completeHandler(): void {
    if (this.hasLasted(3)) this.destroy()
    else this.playParam(5, true)
  }

  override update(dt: number): void {
    if (this.ending) return
    super.update(dt)
    if (!this.hasLasted(3)) return
    // Set first: it freezes `_passtime` past the limit, so when the closing animation completes,
    // `completeHandler` destroys the object instead of looping again.
    this.ending = true
    this.removeField()
    if (this.param(6).length > 1) this.playParam(6, false)
    else this.destroy()
  }
}
