/*
 * Sets up a treasure's ultimate through the base class, which also moves it by the kind in its
 * visual row, then calls `SkillModel.enemyPassive98` and announces the cast by messages.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { SkillModel } from '#model/SkillModel.ts'
import type { RoleBase } from '../RoleBase.ts'
import { SkillBase } from './SkillBase.ts'

/** A treasure's ultimate. Its caster is the fighter who stands for the whole team. */
export class GubaoSkill extends SkillBase {
  constructor() {
    super()
    this.name = 'gubaoskill'
  }

  static create(): GubaoSkill {
    return ObjectPool.shift<GubaoSkill>('GubaoSkill') ?? new GubaoSkill()
  }

  override init(skill: SkillRow, visual: SkillVFXRow, team: RoleBase): void {
    super.init(skill, visual, team)
    SkillModel.enemyPassive98(team, skill.skillType)
    // Sent whether or not the row has a `vfxBackdrop`, unlike in `announceUse`; the banner still
    // depends on `vfxPiaozi`.
    MsgMgr.emit('SKILLCHANGEBG', visual)
    MsgMgr.emit('GUBAOYUN', visual.vfxAttack2)
    if (visual.vfxPiaozi) MsgMgr.emit('SKILLFLOATEFFECT', visual, team)
  }
}
