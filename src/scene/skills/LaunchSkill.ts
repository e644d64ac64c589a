import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { SkillBase } from './SkillBase.ts'

/** An object that does not fly: it stands or follows somebody, and strikes when its animation says so. */
export class LaunchSkill extends SkillBase {
  static create(): LaunchSkill {
    return ObjectPool.shift<LaunchSkill>('LaunchSkill') ?? new LaunchSkill()
  }
}
