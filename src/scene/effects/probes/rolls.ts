/*
 * Answers what a hit needs to know before its damage is settled: whether it lands for sure, which
 * defences it ignores and whether it is critical. Every function reads the effects held by its
 * first argument, which is the defender in `deniesCritAsStronger`, and changes none of them.
 */
import type { Row } from '#model/db.ts'
import { roll } from '../../chance.ts'
import { EffectType } from '../../kinds.ts'
import type { RoleBase } from '../../RoleBase.ts'
import type { RoleVo } from '../../vos/RoleVo.ts'
import { BY_SKILL_ID, fitsSkill, sumOver } from './matching.ts'

// What held effects say about dodges, defence and critical hits.

const NOTHING_IGNORED = [0, 0] as const

export function hitsSurely(vo: RoleVo, skill: Row<'SkillDB'>): boolean {
  return vo.effectsOfType(EffectType.SureHit).some(({ params: [filter, skillId] }) => {
    // Filter 4 looks at the id alone, because `fitsSkill` would also take it for a skill type of
    // 4. Filters above 4 match nothing.
    return filter === BY_SKILL_ID
      ? skill.skillID === skillId
      : filter < BY_SKILL_ID && fitsSkill(filter, skillId, skill)
  })
}

export function ignoredDefences(vo: RoleVo, skill: Row<'SkillDB'> | undefined): readonly [number, number] {
  for (const { params } of vo.effectsOfType(EffectType.IgnoreDefence)) {
    const [filter, skillId, chance, physical, magic] = params
    // Only fitting effects roll, and the first to pass supplies both values; pairs are not added
    // up.
    if (fitsSkill(filter, skillId, skill) && roll() <= chance) return [physical, magic]
  }
  return NOTHING_IGNORED
}

/** Whether the first effect of the type names only attributes in which its bearer beats the other fighter. */
function isStronger(vo: RoleVo, type: number, other: RoleBase): boolean {
  const [effect] = vo.effectsOfType(type)
  // A tie does not count as stronger. Without an effect of the type the answer is false, but an
  // empty list of names gives true.
  return effect?.values.every(key => vo.attValue(String(key)) > other.vo.attValue(String(key))) ?? false
}

export function critsAsStronger(vo: RoleVo, defender: RoleBase): boolean {
  return isStronger(vo, EffectType.CritWhenStronger, defender)
}

export function deniesCritAsStronger(vo: RoleVo, attacker: RoleBase): boolean {
  return isStronger(vo, EffectType.NoCritWhenStronger, attacker)
}

export function critsAgainstEffect(vo: RoleVo, skillId: number, defender: RoleBase): boolean {
  const effect = vo.effectsOfType(EffectType.CritAgainstEffect).find(({ params: [id] }) => id === skillId)
  if (!effect) return false
  const [, category] = effect.params
  return defender.vo.getEffectType1Count(category) > 0
}

export function critWeakness(vo: RoleVo): number {
  return sumOver(vo, EffectType.CritWeakness, ({ params: [chance] }) => chance)
}
