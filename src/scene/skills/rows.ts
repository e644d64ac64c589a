import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SkillModel } from '#model/SkillModel.ts'
import type { Num } from '#types'
import type { RoleBase } from '../RoleBase.ts'

// What a cast reads in the tables.

/** How a skill looks when this fighter casts it: an effect that he holds may give it another look. */
export function visualOf(skill: SkillRow, caster: RoleBase): SkillVFXRow | undefined {
  return DBMgr.row('SkillVFXDB', caster.vo.type89Change(skill))
}

export function hasEffectOfType(skill: SkillRow, type: number): boolean {
  return skill.effectID.some(line => line.some(id => DBMgr.data.SkillEffectDB[id]?.effectType2 === type))
}

/** The fighters that a row of `TargetDB` names for this caster. */
export function fightersOfRule(ruleId: Num | undefined, caster: RoleBase): readonly RoleBase[] {
  const rule = DBMgr.row('TargetDB', ruleId ?? 0)
  return rule && !caster.isHangUp ? SkillModel.findSkillTarget(rule, caster) : []
}
